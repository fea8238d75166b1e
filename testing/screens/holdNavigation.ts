import { rootNavigationRef } from "@quarvel/frame/navigation/root";
import { onTestFinished, vi } from "vitest";

/** From here on no screen opens; the answer tells which was asked for last. For taps that leave the room. */
export function holdNavigation(): () => { name?: string; params?: object } | undefined {
  const dispatch = vi.spyOn(rootNavigationRef.current!, "dispatch").mockReturnValue();
  onTestFinished(() => dispatch.mockRestore());
  return () => (dispatch.mock.lastCall?.[0] as { payload?: object } | undefined)?.payload;
}
