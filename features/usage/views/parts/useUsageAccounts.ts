/*
 * Settles which account a usage screen shows and records the customer's choice of another. For a
 * home, the account that the screen was opened for comes first, then the stored usage choice, then
 * the household's account; for wireless a selector alone decides. What choose sends to the store
 * comes back through these same selectors on a later render.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo, selectAccounts } from "@quarvel/features/home-network/household";
import { ownWirelessAccounts } from "@quarvel/features/support/state";
import type { TimeRangeSelection } from "@quarvel/features/usage/calculations";
import { DataUsageType } from "@quarvel/features/usage/names";
import {
  selectUsageChoices,
  selectWirelessUsageBan,
  setInternetSelectedBan,
  setSelectedTimeRangeByBan,
  setWirelessSelectedBan,
} from "@quarvel/features/usage/state";
import { useState } from "react";

/** The accounts of one kind, the one in view, and how to choose another. "" for a customer without that kind. */
export function useUsageAccounts(usageType: DataUsageType, openedFor?: string) {
  const dispatch = useAppDispatch();
  const homes = useAppSelector(selectAccounts);
  const { internetAccountBan } = useAppSelector(selectAccountInfo);
  const { internetBan } = useAppSelector(selectUsageChoices);
  const wirelessBan = useAppSelector(selectWirelessUsageBan);
  // Read once, on the first render, so the list keeps its identity but doesn't follow later
  // changes to the lines.
  const [wirelessAccounts] = useState(() => ownWirelessAccounts().map(({ ban }) => ({ ban, address: "" })));
  // What a screen was opened for holds until the customer chooses there.
  const [overruled, setOverruled] = useState<string>();
  const isWireless = usageType === DataUsageType.WIRELESS;
  // Opened for A, A wins while overruled is undefined. After a choice of B overruled holds A, so
  // the stored B shows; opened for C later, C wins again.
  const homeBan = (openedFor !== overruled && openedFor) || internetBan || internetAccountBan;
  const ban = isWireless ? wirelessBan : homeBan;

  function choose(accountBan: string, selectedTimeRange: TimeRangeSelection) {
    if (accountBan !== ban) {
      if (!isWireless) setOverruled(openedFor);
      dispatch(isWireless ? setWirelessSelectedBan(accountBan) : setInternetSelectedBan(accountBan));
    }
    // Goes under accountBan, because ban in this closure is still the earlier account.
    dispatch(setSelectedTimeRangeByBan({ accountBan, selectedTimeRange }));
  }

  return { ban, accounts: isWireless ? wirelessAccounts : homes, choose };
}
