/*
 * Pairs the outline of each tab's picture with its filled shape and names their canvas. tabDrawing
 * turns a pair into a function that paints the outline with the idle fill and, given a second
 * fill, lays the solid shape over it. The full bag takes neither fill and draws one shape.
 */
import { Picture } from "@quarvel/ui/icons/picture";
import { type TabDrawing, TabShape, tabDrawing } from "./tabDrawing";
import { tabs } from "./tabs.generated";

/**
 * The number is the canvas, not the drawn size, which is 24 by default: a canvas of 32 is shown at
 * 24/32, or 0.75.
 */
export const HomeTabNewSvg = tabDrawing(24, tabs.house, tabs.houseFill);
export const ServicesTabNewSvg = tabDrawing(32, tabs.phoneCards, tabs.phoneCardsFill);
export const DevicesTabSvg = tabDrawing(24, tabs.devices, tabs.devicesFill);
export const ShopTabSvg = tabDrawing(24, tabs.bag, tabs.bagFill);
export const PersonalAssistantSvg = tabDrawing(32, tabs.sparkle, tabs.sparkleFill);

export const HomeTabSvg = HomeTabNewSvg;
export const AccountTabSvg = tabDrawing(24, tabs.userCircle, tabs.userCircleFill);

export const ServicesTabSvg = tabDrawing(16, tabs.squaresFour, tabs.squaresFourFill);
export const ActivityTabSvg = tabDrawing(16, tabs.shieldCheck, tabs.shieldCheckFill);
export const ControlsTabSvg = tabDrawing(24, tabs.slidersHorizontal, tabs.slidersHorizontalFill);
export const ChatTabSvg = tabDrawing(24, tabs.chatCircleDots, tabs.chatCircleDotsFill);
export const MoreTabSvg = tabDrawing(24, tabs.dotsThreeCircle, tabs.dotsThreeCircleFill);
/**
 * Shares its canvas and path with the full bag, so the bag stays in place when one replaces the
 * other.
 */
export const EmptyBagTabSvg = tabDrawing(16, tabs.bag, tabs.bagFill);

/** A full bag stands out on every tab, focused or not. */
export const FullBagTabSvg: TabDrawing = () => (
  <Picture canvas={16} defaultSize={24}>
    <TabShape path={tabs.bagFill} canvas={16} fill={{ fill: "#0074B3" }} />
  </Picture>
);
