/*
 * Picks the account whose home is in view, reads the load status and has devices loaded on focus.
 */
import { useAppSelector } from "@quarvel/core/store";
import {
  ConnectedDevicesServiceStatus as Status,
  selectAccountInfo,
  selectConnectedDevicesServiceStatus,
  showDevicesOf,
} from "@quarvel/features/home-network/household";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

export function useHomeInView(params?: { ban?: string }) {
  const { internetAccountBan } = useAppSelector(selectAccountInfo);
  // An absent ban falls back to the internet account; an empty string does not.
  return params?.ban ?? internetAccountBan;
}

/**
 * Until the store has a status, the load counts as running.
 */
export const useLoadStatus = () => useAppSelector(selectConnectedDevicesServiceStatus) ?? Status.LOADING;

/** Has an account's devices read whenever the screen comes into view. The answer reads them again. */
export function useDevicesOf(ban: string, isWirelessOnly = false): () => void {
  // Keeping the callback stable stops the focus effect from running on every render. An empty ban
  // loads nothing.
  const load = useCallback(() => {
    if (ban) showDevicesOf(ban, isWirelessOnly);
  }, [ban, isWirelessOnly]);
  useFocusEffect(load);
  return load;
}
