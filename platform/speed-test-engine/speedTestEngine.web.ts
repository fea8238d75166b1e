import { createHttpEngine } from "./httpEngine";
import { noiseBlock } from "./noise";
import type { SpeedTestEngine } from "./types";

let part: Blob | undefined;

/** A blob of blobs copies no bytes. That would count as time on the line, and hold up what moves on the page. */
function noiseBlob(length: number): Blob {
  part ??= new Blob([noiseBlock()]);
  const whole = Array<Blob>(Math.floor(length / part.size)).fill(part);
  return new Blob([...whole, part.slice(0, length % part.size)]);
}

export const speedTestEngine: SpeedTestEngine = createHttpEngine(noiseBlob);
