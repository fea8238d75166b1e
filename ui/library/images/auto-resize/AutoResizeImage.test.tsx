/*
 * Checks in a browser that the placeholder gives way to the loaded picture.
 */
import { hikerLightMode, imagePlaceholder } from "@quarvel/ui/library/images/packaged";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { AutoResizeImage } from "./AutoResizeImage";

const pictures = (container: HTMLElement) =>
  Array.from(container.querySelectorAll("img"), (image) => image.parentElement!.clientHeight);

it("shows a placeholder until the picture has come, and then the whole picture", async () => {
  const screen = await render(
    <AutoResizeImage
      style={{ width: 342, height: 100 }}
      source={hikerLightMode}
      defaultSource={imagePlaceholder}
    />,
  );
  expect(pictures(screen.container)).toHaveLength(2);
  // One height is left, so the placeholder is gone, and 368 shows that the picture outgrew its box
  // of 100.
  await expect.poll(() => pictures(screen.container)).toEqual([368]);
});
