/*
 * Measures a file and, for a photo over the limit, makes smaller copies until one fits. Failures
 * are logged and end in the original uri, so callers need no catch but may receive a file above
 * the limit.
 */
import { logger } from "@quarvel/core/logger";
import { compressImage, fileSize, imageSize } from "@quarvel/platform/files";

const MAX_IMAGE_UPLOAD_BYTES = 5 * 1024 * 1024;
const SCALE_DECREMENT = 0.1;
/**
 * Runs from 0.9 down to 0.1 of the original width and height.
 */
const SCALES = Array.from({ length: 9 }, (_, attempt) => 1 - (attempt + 1) * SCALE_DECREMENT);

/** The largest copy of a photo that fits the limit. A video, and a photo that cannot be reduced, stay as they are. */
export async function getCompressedImageIfNeeded(
  uri: string,
  isVideo: boolean,
  limit = MAX_IMAGE_UPLOAD_BYTES,
): Promise<{ uri: string; size: number }> {
  const size = await fileSize(uri).catch((error) => {
    logger.error("The size of a capture could not be read", error);
    // Zero passes the limit check below, so an unreadable file returns at once, with size 0.
    return 0;
  });
  if (isVideo || size <= limit) return { uri, size };

  try {
    const { width, height } = await imageSize(uri);
    for (const scale of SCALES) {
      const bounds = { maxWidth: Math.round(width * scale), maxHeight: Math.round(height * scale) };
      // Starts from the original each time, so losses of quality do not add up.
      const copy = await compressImage(uri, bounds);
      if (copy.size <= limit) return { uri: copy.uri, size: copy.size };
    }
    logger.info("Image compression could not reduce size below limit; using original image.");
  } catch (error) {
    logger.error("Error during image compression:", error);
  }
  return { uri, size };
}
