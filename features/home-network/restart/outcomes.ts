import { isRecord } from "@quarvel/core/utils/pure";

export const HardwareDeviceType = { GATEWAY: "rg", EXTENDER: "extender" } as const;
export type HardwareDeviceType = (typeof HardwareDeviceType)[keyof typeof HardwareDeviceType];

/** How one unit took the request to restart. */
export interface UnitOutcome {
  type: HardwareDeviceType;
  success: boolean;
}

/** Nothing when the answer is no list. */
export function parseOutcomes(answer: string): UnitOutcome[] | undefined {
  try {
    const parsed: unknown = JSON.parse(answer);
    return Array.isArray(parsed) ? (parsed as UnitOutcome[]).filter((entry) => isRecord(entry)) : undefined;
  } catch {
    return undefined;
  }
}

/** Without the gateway the extenders are of no use: its failure is the one to tell. */
export function worstFailure(outcomes: UnitOutcome[]): HardwareDeviceType | undefined {
  const failed = outcomes.filter(({ success }) => success === false).map(({ type }) => type);
  return Object.values(HardwareDeviceType).find((type) => failed.includes(type));
}
