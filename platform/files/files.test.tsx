/*
 * Runs `compressImage` on a drawn picture of 800 by 400 and checks the size, type and first bytes
 * of what comes out.
 */
import { expect, it } from "vitest";
import { compressImage } from ".";

it("makes a large picture fit without changing its form", async () => {
  const canvas = new OffscreenCanvas(800, 400);
  canvas.getContext("2d")?.fillRect(0, 0, 800, 400);
  const uri = URL.createObjectURL(await canvas.convertToBlob({ type: "image/png" }));

  // The width decides: 300 / 800 = 0.375 is less than 300 / 400 = 0.75, and 400 × 0.375 = 150.
  const small = await compressImage(uri, { maxWidth: 300, maxHeight: 300 });
  expect(small).toMatchObject({ width: 300, height: 150, mimeType: "image/jpeg" });
  // Every JPEG begins so.
  const written = await (await fetch(small.uri)).bytes();
  expect([...written.slice(0, 2)]).toEqual([0xff, 0xd8]);
  expect(await compressImage(uri, { maxWidth: 2000 })).toMatchObject({ width: 800, height: 400 });
});
