import { randomBytes } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";

/** Nothing on the way can compress it. */
const NOISE = randomBytes(256 * 1024);

export function* noiseOf(bytes: number): Generator<Buffer> {
  for (let left = bytes; left > 0; left -= NOISE.length) yield NOISE.subarray(0, left);
}

/** Lets each chunk through when a line of that speed would have carried it, counted from the first. */
export async function* paced(
  chunks: AsyncIterable<Buffer> | Iterable<Buffer>,
  mbps: number,
  delayMs: number,
): AsyncGenerator<Buffer> {
  const bytesPerMs = (mbps * 1000) / 8;
  let dueAt = performance.now() + delayMs;
  for await (const chunk of chunks) {
    dueAt += chunk.length / bytesPerMs;
    const earlyMs = dueAt - performance.now();
    if (earlyMs >= 1) await wait(earlyMs);
    yield chunk;
  }
}
