import { PageName, WalkthroughPopup } from "@quarvel/frame/prompts/walkthrough";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** What the steps of the home's walkthrough point at, in their order. */
const STOPS = ["greeting", "forYou", "headerButtons", "tabs"] as const;

interface TourStopProps {
  at: (typeof STOPS)[number];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const TourStop = ({ at, style, children }: TourStopProps) => (
  <WalkthroughPopup pageName={PageName.HOME_PAGE} index={STOPS.indexOf(at)} parentWrapperCustomStyle={style}>
    {children}
  </WalkthroughPopup>
);
