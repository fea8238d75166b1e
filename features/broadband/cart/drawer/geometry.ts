// Worklets: the drawer follows the finger without waiting for the app's own thread.

export enum BroadbandCartCostSummaryCardMode {
  EXPANDED = 0,
  COLLAPSED = 1,
}

/** Up to here a touch is a tap. */
const TAP_DISTANCE = 5;

/** The sheet's height while it is dragged; the travel is positive downwards. */
export function calculateModalHeight(start: number, travel: number, minimum: number, maximum: number) {
  "worklet";
  return Math.max(minimum, Math.min(start - travel, maximum));
}

export function calculateFadeInValue(value: number, start: number, end: number) {
  "worklet";
  if (value <= start) return 0;
  return value >= end ? 1 : (value - start) / (end - start);
}

export function calculateFadeOutValue(value: number, start: number, end: number) {
  "worklet";
  return 1 - calculateFadeInValue(value, start, end);
}

/** Where the drawer goes when it is let go. A tap changes its mode. */
export const shouldCardCollapse = ({ dy }: { dy: number }, isCollapsed: boolean) =>
  Math.abs(dy) <= TAP_DISTANCE ? !isCollapsed : dy > TAP_DISTANCE;

export interface DrawerValues {
  modalHeightValue: number;
  buttonWidth: number;
  collapsedTextOpacity: number;
  titleOpacity: number;
  subtotalOpacityContainer: number;
  expandedPriceSummaryOpacity: number;
  collapsedTextScale: number;
  topLineWidth: number;
  collapsedPriceSummaryWidth: number;
}

/** Everything that moves, at one of the drawer's two ends. */
export function calculateAnimationValuesOnDrag(
  isCollapsed: boolean,
  halfWidth: number,
  collapsedHeight: number,
  expandedHeight: number,
  collapsedWidth: number,
): DrawerValues {
  "worklet";
  const ofSheet = isCollapsed ? 0 : 1;
  return {
    modalHeightValue: isCollapsed ? collapsedHeight : expandedHeight,
    buttonWidth: isCollapsed ? collapsedWidth : 2 * halfWidth,
    collapsedTextOpacity: 1 - ofSheet,
    titleOpacity: ofSheet,
    subtotalOpacityContainer: ofSheet,
    expandedPriceSummaryOpacity: ofSheet,
    collapsedTextScale: isCollapsed ? 1 : 0.8,
    topLineWidth: 40,
    collapsedPriceSummaryWidth: isCollapsed ? collapsedWidth : 0,
  };
}

/** Without a limit until both parts have been laid out. */
export const calculateModalMaxHeight = (first: number, second: number, extra: number): number | "auto" =>
  first === 0 || second === 0 ? "auto" : first + second + extra;
