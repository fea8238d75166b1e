import { expect, it } from "vitest";
import { compressImage, readBase64 } from ".";

it("makes a large picture fit without changing its form", async () => {
  const canvas = new OffscreenCanvas(800, 400);
  canvas.getContext("2d")?.fillRect(0, 0, 800, 400);
  const uri = URL.createObjectURL(await canvas.convertToBlob({ type: "image/png" }));

  const small = await compressImage(uri, { maxWidth: 300, maxHeight: 300 });
  expect(small).toMatchObject({ width: 300, height: 150, mimeType: "image/jpeg" });
  // Every JPEG begins so.
  expect(await readBase64(small.uri)).toMatch(/^\/9j\//);
  expect(await compressImage(uri, { maxWidth: 2000 })).toMatchObject({ width: 800, height: 400 });
});
