import { lazyComponent } from "@quarvel/frame/navigation/screen-registry";
import { type ReactNode, useEffect, useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { PopupAnchor } from "./popups";
import { useIsPageInView } from "./useIsPageInView";
import { useCurrentTooltip, walkthroughManager } from "./walkthroughManager";

// Every page's title can be pointed at, few ever are.
const PopupOverlay = lazyComponent(() => import("./PopupOverlay"));

export interface PopupPlacement {
  /** Moves the popup down, in layout points. */
  customTopAdjustment?: number;
  parentWrapperCustomStyle?: StyleProp<ViewStyle>;
}

type WalkthroughPopupProps = PopupAnchor & PopupPlacement & { children?: ReactNode };

/** Something that a step of a walkthrough points at. The popup shows while that step is the current one. */
export function WalkthroughPopup({
  pageName,
  index,
  children,
  customTopAdjustment = 0,
  parentWrapperCustomStyle,
}: WalkthroughPopupProps) {
  const anchor = useRef<View>(null);
  const isInView = useIsPageInView(pageName);
  const current = useCurrentTooltip();
  const isCurrent = isInView && current.pageName === pageName && current.index === index;

  useEffect(
    () => (isInView ? walkthroughManager.addAnchor({ pageName, index }) : undefined),
    [isInView, pageName, index],
  );

  return (
    <View ref={anchor} collapsable={false} style={parentWrapperCustomStyle}>
      {children}
      {isCurrent && <PopupOverlay anchor={anchor} current={current} topAdjustment={customTopAdjustment} />}
    </View>
  );
}
