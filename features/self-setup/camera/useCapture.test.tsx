/*
 * Checks that a recording which settles after the hook has unmounted does not reach onCapture,
 * using a mocked permission and a hand-made camera in the ref.
 */
import type { CapturedMedia } from "@quarvel/platform/camera";
import { permission } from "@quarvel/platform/permissions";
import { expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { useCapture } from "./useCapture";

it("sends no film that ends because the customer has closed the camera", async () => {
  vi.spyOn(permission, "request").mockResolvedValue("granted");
  const onCapture = vi.fn();
  const { result, unmount } = await renderHook(() => useCapture(true, onCapture));
  await expect.poll(() => result.current.state).toBe("starting");
  result.current.setState("ready");
  await expect.poll(() => result.current.state).toBe("ready");

  const film = Promise.withResolvers<CapturedMedia>();
  result.current.camera.current = { record: () => film.promise, takePicture: vi.fn(), stopRecording() {} };
  const filming = result.current.pressShutter();
  // The recording must still be pending here. Resolving it only after the unmount makes
  // pressShutter resume when its mounted check already fails.
  await unmount();
  film.resolve({ uri: "blob:film" });
  await filming;
  expect(onCapture).not.toHaveBeenCalled();
});
