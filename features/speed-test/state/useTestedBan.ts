import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import type { SpeedTestParams } from "@quarvel/features/speed-test/names";

/** The account that an opener named, else the chosen one of its kind. Empty for a guest. */
export function useTestedBan({ ban, isWireless }: SpeedTestParams = {}): string {
  const { accountBan, wirelessAccountBan } = useAppSelector(selectAccountInfo);
  return ban || (isWireless && wirelessAccountBan) || accountBan || "";
}
