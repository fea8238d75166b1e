import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import type { HomeParams } from "@quarvel/features/internet/names";

/** The home that a page was opened for, else the chosen one. */
export function useHomeBan(params: HomeParams): string {
  const { accountBan } = useAppSelector(selectAccountInfo);
  return params?.accountNumber || accountBan;
}
