import { SCREEN_HEIGHT } from "@quarvel/ui/design-system/tokens";

/** The window is the middle third of the picture; what lies below it is as good as in it. */
export const SCAN_AREA_HEIGHT_OFFSET = (SCREEN_HEIGHT * 2) / 3;

/** Whether a code was meant: a box often bears several, and the one above the window is another one. */
export const isBarcodeInCenterFrame = ({ y }: { y: number }): boolean =>
  y >= SCREEN_HEIGHT - SCAN_AREA_HEIGHT_OFFSET && y <= SCREEN_HEIGHT;
