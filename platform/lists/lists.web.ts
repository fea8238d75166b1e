import { InteractionManager, type View, type ViewStyle } from "react-native";

/** In a flexible column the browser lays out all rows again for each new one. */
export const stackedRows = { display: "block" } as unknown as ViewStyle;

const FRAME_MS = 16;

/**
 * Lists draw their further rows when the browser says that it is idle, and it need never say so: a page would end at
 * its first rows. Given a deadline, their work goes by timers instead.
 */
export function keepListsDrawing(): void {
  InteractionManager.setDeadline(FRAME_MS);
}

/** A list that runs from right to left would take every turn of the wheel for itself: the page would not move. */
export function leaveWheelToPage(view: View | null): (() => void) | undefined {
  const element = view as unknown as HTMLElement | null;
  function leave(event: WheelEvent) {
    if (Math.abs(event.deltaY) > Math.abs(event.deltaX)) event.stopPropagation();
  }
  element?.addEventListener("wheel", leave, { capture: true });
  return () => element?.removeEventListener("wheel", leave, { capture: true });
}
