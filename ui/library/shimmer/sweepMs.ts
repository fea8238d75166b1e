/**
 * One sweep's length in milliseconds, so 1.2 seconds.
 */
export const SWEEP_MS = 1200;
