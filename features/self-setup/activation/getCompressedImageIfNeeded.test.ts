/*
 * Runs the size check and the scaling against a mocked file layer, with small limits in place of
 * the default one.
 */
import { compressImage, fileSize } from "@quarvel/platform/files";
import { expect, it, vi } from "vitest";
import { getCompressedImageIfNeeded } from "./getCompressedImageIfNeeded";

vi.mock("@quarvel/platform/files", () => ({
  fileSize: vi.fn(),
  imageSize: async () => ({ width: 1000, height: 500 }),
  compressImage: vi.fn(),
}));

it.each([
  { when: "a photo of exactly the limit", size: 700, limit: 700, sent: "original" },
  { when: "a photo of one byte more", size: 701, limit: 700, sent: "700x350" },
  { when: "a photo that never fits", size: 701, limit: 99, sent: "original" },
  { when: "a large video", size: 9000, limit: 700, isVideo: true, sent: "original" },
  { when: "a file that cannot be read", size: undefined, limit: 700, sent: "original" },
])("$when is sent as $sent", async ({ size, limit, isVideo = false, sent }) => {
  // A row without a size makes the reading itself fail, which must still yield the original.
  vi.mocked(fileSize).mockImplementation(async () => size ?? Promise.reject(new Error("gone")));
  // A copy's size equals its width here. With a limit of 700 the widths 900 and 800 are too large
  // and 700x350 fits; the smallest, 100, still exceeds 99.
  vi.mocked(compressImage).mockImplementation(async (_uri, { maxWidth = 0, maxHeight }) => ({
    uri: `${maxWidth}x${maxHeight}`,
    size: maxWidth,
    name: "copy.jpg",
    mimeType: "image/jpeg",
  }));
  expect((await getCompressedImageIfNeeded("original", isVideo, limit)).uri).toBe(sent);
});
