export const median = (values: number[]): number => {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? 0;
};

const FIRST_BYTES = 32 * 1024;
const FEWEST_BYTES = 4 * 1024;
const MOST_BYTES = 16 * 1024 * 1024;
const MOST_GROWTH = 4;
/** Long enough to drown the time of asking, short enough for a lively dial. */
const TRANSFER_MS = 400;
const LONGEST_WARM_UP_MS = 2000;
const REPORT_MS = 250;
/** So many lost transfers in a row: the line is gone. */
const HOPELESS_TRANSFERS = 3;
const PAUSE_AFTER_LOSS_MS = 500;

/** Why a transfer ended that no other one may follow: the line hangs, or the test was cancelled. */
export class GivenUp extends Error {}

export interface Measuring {
  /** Moves that many bytes, and answers how many milliseconds it took. Rejects if they were lost. */
  transfer(bytes: number): Promise<number>;
  /** What each transfer loses before its first byte moves. */
  roundTripMs: number;
  /** How long to go on after the warm-up. */
  durationMs: number;
  report(kbps: number): void;
}

/** How long a transfer took that came through. Those lost before it count for nothing. */
async function untilMoved(transfer: Measuring["transfer"], bytes: number): Promise<number> {
  for (let lost = 1; ; lost++) {
    try {
      return await transfer(bytes);
    } catch (error) {
      if (error instanceof GivenUp || lost === HOPELESS_TRANSFERS) throw error;
    }
    await new Promise((done) => setTimeout(done, PAUSE_AFTER_LOSS_MS));
  }
}

/**
 * The speed of one direction, in kilobits a second. Transfers grow until they fill the line; those before are the
 * warm-up and do not count. Of the rest it takes the median, so that one hiccup of the device changes nothing.
 */
export async function measureSpeed({
  transfer,
  roundTripMs,
  durationMs,
  report,
}: Measuring): Promise<number> {
  const counted: number[] = [];
  let [bytes, kbps, phaseMs, isWarm] = [FIRST_BYTES, 0, 0, false];
  report(kbps);
  const reporting = setInterval(() => report(kbps), REPORT_MS);
  try {
    while (!isWarm || phaseMs < durationMs) {
      const tookMs = await untilMoved(transfer, bytes);
      const movingMs = Math.max(tookMs - roundTripMs, tookMs / 2, 1);
      const speed = Math.round((bytes * 8) / movingMs);
      phaseMs += tookMs;
      if (isWarm) counted.push(speed);
      kbps = isWarm ? median(counted) : speed;
      if (!isWarm && (movingMs >= TRANSFER_MS / 2 || bytes === MOST_BYTES || phaseMs >= LONGEST_WARM_UP_MS)) {
        [isWarm, phaseMs] = [true, 0];
      }
      const fitting = Math.round(bytes * Math.min(TRANSFER_MS / movingMs, MOST_GROWTH));
      bytes = Math.min(Math.max(fitting, FEWEST_BYTES), MOST_BYTES);
    }
  } finally {
    clearInterval(reporting);
  }
  report(kbps);
  return kbps;
}
