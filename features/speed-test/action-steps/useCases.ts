import type { SpeedUseCase } from "@quarvel/features/speed-test/names";

/** The server lists the highest threshold first. */
export const getPossibleUseCases = (
  useCases: SpeedUseCase[] | null | undefined,
  kbps = Number.NaN,
): string[] => useCases?.find(({ threshold }) => Number.parseInt(threshold, 10) < kbps)?.messages ?? [];
