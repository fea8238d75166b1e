import {
  ConnectedDeviceStatus,
  type Device,
  MAX_BLOCK_DEVICES_LIMIT,
  MAX_PAUSED_DEVICES_LIMIT,
  MAX_PRIORITY_LIMIT,
  type NetworkDevice,
} from "@quarvel/features/home-network/names";
import { useMemo } from "react";

type WithStatus = Pick<Device, "status">;
type WithPriority = Pick<NetworkDevice, "isPriority">;

/** A paused profile can carry the count past its limit. The limits refuse a pause or a block, never their end. */
export function pauseAndBlockLimits(devices: WithStatus[] = []) {
  const count = (wanted: ConnectedDeviceStatus) => devices.filter(({ status }) => status === wanted).length;
  const pausedCount = count(ConnectedDeviceStatus.PAUSED);
  const blockedCount = count(ConnectedDeviceStatus.BLOCKED);
  return {
    pausedCount,
    blockedCount,
    isMaxPausedReached: pausedCount >= MAX_PAUSED_DEVICES_LIMIT,
    isMaxBlockedReached: blockedCount >= MAX_BLOCK_DEVICES_LIMIT,
    maxPaused: MAX_PAUSED_DEVICES_LIMIT,
    maxBlocked: MAX_BLOCK_DEVICES_LIMIT,
  };
}

interface BlockLimitOptions {
  devices?: WithStatus[];
  blockedLimitTemplate?: string;
  pausedLimitTemplate?: string;
}

export function useBlockLimit({
  devices,
  blockedLimitTemplate = "",
  pausedLimitTemplate = "",
}: BlockLimitOptions) {
  const limits = useMemo(() => pauseAndBlockLimits(devices), [devices]);
  return { ...limits, blockedLimitMessage: blockedLimitTemplate, pausedLimitMessage: pausedLimitTemplate };
}

/** Whether this device would be one priority device too many. */
export const isOverPriorityLimit = (devices: WithPriority[], device: WithPriority) =>
  !device.isPriority && devices.filter(({ isPriority }) => isPriority).length >= MAX_PRIORITY_LIMIT;
