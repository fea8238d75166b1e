/*
 * Joins a lander's account, its stored time range and the open state of its sheet into one result.
 * The range is read from the store by account, so a change of account can bring another range with
 * it.
 */
import { useAppSelector } from "@quarvel/core/store";
import type { DataUsageType } from "@quarvel/features/usage/names";
import { selectTimeRange } from "@quarvel/features/usage/state";
import { useState } from "react";
import type { DateFilterOption } from "../parts/DataUsageDateFilterBottomSheet";
import { useUsageAccounts } from "../parts/useUsageAccounts";

/** The account and the time range of a lander, with the sheet that changes them. */
export function useLanderChoice(usageType: DataUsageType, openedFor?: string) {
  const { ban, accounts, choose } = useUsageAccounts(usageType, openedFor);
  const range = useAppSelector((state) => selectTimeRange(state, ban));
  const [isVisible, setIsVisible] = useState(false);
  const onClose = () => setIsVisible(false);

  // The sheet may return another account than the current one, so its ban travels with the key and
  // both are changed in one call.
  function onSave({ key }: DateFilterOption, chosenBan: string) {
    onClose();
    choose(chosenBan, key);
  }

  return {
    ban,
    range,
    openSheet: () => setIsVisible(true),
    sheet: { isVisible, range, ban, accounts, onClose, onSave },
  };
}
