import { InteractionManager } from "react-native";

const FRAME_MS = 16;

/**
 * Lists draw their further rows when the browser says that it is idle, and it need never say so: a page would end at
 * its first rows. Given a deadline, their work goes by timers instead.
 */
export function keepListsDrawing(): void {
  InteractionManager.setDeadline(FRAME_MS);
}
