/*
 * Gives the full-screen steps their common frame: a progress bar, a heading, the content and a
 * footer. TradeInPage looks its step up in STEP_OF and passes the number to the header, which
 * turns it into progress. Test IDs that other modules of this folder use stand here as well.
 */
import {
  STEP_OF,
  TOTAL_STEPS,
  type TradeInStack,
  tradeInDeviceSpecTestIds,
} from "@quarvel/features/trade-in/offers";
import { Page } from "@quarvel/frame/pages/plain-page";
import { ProgressStepper } from "@quarvel/ui/design-system/stepper";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

export const tradeInV2TestIds = {
  helpSuggestionsLinkID: "helpSuggestionsLinkID",
  tipsWithLinkModal: "tipsWithLinkModal",
  tradeInDeviceHeaderContainerId: "myquarvel_container_trade_in_device_header_id",
  infoPageID: "infoPageID",
  continueButton: "continueButtonID",
};

interface TradeInDeviceFSHeaderProps {
  isProgressTrackerVisible?: boolean;
  /** Counted from 1. */
  currentStep?: number;
}

export function TradeInDeviceFSHeader({
  isProgressTrackerVisible = false,
  currentStep = 0,
}: TradeInDeviceFSHeaderProps) {
  // An undefined currentStep becomes 0 by default, so a step without a number in STEP_OF gets no
  // bar instead of a negative progress.
  if (!isProgressTrackerVisible || currentStep <= 0) return null;
  // Both numbers go down by one, so that the first step stands at 0 and the last one fills the
  // bar. If there were five steps, step 3 would give 2 of 4, which is half.
  return (
    <ProgressStepper
      testID={tradeInDeviceSpecTestIds.headerContainer}
      progress={currentStep - 1}
      total={TOTAL_STEPS - 1}
    />
  );
}

interface TradeInPageProps {
  step: TradeInStack;
  title?: string;
  /** The phone that it is about. */
  device?: string;
  subtitle?: string;
  footer?: ReactNode;
  children: ReactNode;
}

/** One step in full screen. */
export const TradeInPage = ({ step, title, device, subtitle, footer, children }: TradeInPageProps) => (
  <Page footer={footer}>
    <TradeInDeviceFSHeader isProgressTrackerVisible currentStep={STEP_OF[step]} />
    <View style={styles.heading}>
      <Words isTitle styleName="headingLgBold" text={title} />
      <Words styleName="bodyBaseMedium" text={device} />
      <Words styleName="bodyBaseRegular" color="textBodySubtle" text={subtitle} />
    </View>
    {children}
  </Page>
);

const styles = StyleSheet.create({ heading: { gap: Space._2Xs } });
