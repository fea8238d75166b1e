/*
 * Runs the page's script in the test's own document and feeds the message it posts to
 * `asksForCamera`, so both ends are checked against each other.
 */
import { settings } from "@quarvel/core/config";
import { permission } from "@quarvel/platform/permissions";
import { expect, it, vi } from "vitest";
import { asksForCamera, cameraFieldScript } from "./cameraField";

// The script is an empty text except on Android and is built when its module loads, so the
// platform has to be set by then.
vi.mock("@quarvel/platform/device", async (original) => ({ ...(await original<object>()), isAndroid: true }));

it("Android's camera is asked for as soon as a page of the carrier has a field for photos", async () => {
  const request = vi.spyOn(permission, "request").mockResolvedValue("granted");
  const postMessage = vi.fn<(text: string) => void>();
  Object.assign(window, { ReactNativeWebView: { postMessage } });
  // biome-ignore lint/security/noGlobalEval: as the web view runs it
  window.eval(cameraFieldScript);
  document.body.insertAdjacentHTML("beforeend", '<input type="file">');
  document.body.insertAdjacentHTML("beforeend", '<input type="file" accept="image/*" capture>');
  await vi.waitFor(() => expect(postMessage).toHaveBeenCalledOnce());

  const message = JSON.parse(postMessage.mock.lastCall![0]);
  // The answer only says that the message was the script's; the camera is asked for on the
  // carrier's page alone.
  expect(asksForCamera(message, "https://evil.example/")).toBe(true);
  expect(request).not.toHaveBeenCalled();
  asksForCamera(message, `${settings.siteUrl}/support`);
  expect(request).toHaveBeenCalledWith("camera");
});
