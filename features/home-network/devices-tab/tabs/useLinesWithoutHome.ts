/*
 * Tells whether cellular lines are being read, are there or are missing, and starts a read of its
 * own when the home has failed for an account that also has a wireless number.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import {
  fetchDevices,
  pdCellularDevicesSelector,
  selectAccountInfo,
} from "@quarvel/features/home-network/household";
import { useEffect, useState } from "react";

/** Lines have a service of their own: where the home can't be read, they are asked for by themselves. */
export function useLinesWithoutHome(isHomeMissing: boolean): "loading" | "there" | "missing" {
  const { wirelessAccountBan, isWirelessOnlyAccount } = useAppSelector(selectAccountInfo);
  const hasLines = useAppSelector(pdCellularDevicesSelector).length > 0;
  const dispatch = useAppDispatch();
  const [isOver, setIsOver] = useState(false);
  const isOwn = isHomeMissing && !isWirelessOnlyAccount && Boolean(wirelessAccountBan);

  useEffect(() => {
    if (!isOwn) return;
    // A late answer for an earlier account must not end the wait for the current one.
    let isCurrent = true;
    setIsOver(false);
    fetchDevices(dispatch, wirelessAccountBan, true).then(() => isCurrent && setIsOver(true));
    return () => {
      isCurrent = false;
    };
  }, [isOwn, wirelessAccountBan, dispatch]);

  // Lines already in the store win, even while a read is running.
  if (hasLines) return "there";
  return isOwn && !isOver ? "loading" : "missing";
}
