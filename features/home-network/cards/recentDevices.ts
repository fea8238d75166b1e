const RECENT_DAYS = 30;

/** Leaves out what was last connected 30 days ago or earlier. A time that was never reported is 0, -1 or absent. */
export function filterRecentDevices<Device extends object | undefined>(
  devices: readonly Device[],
  now = Date.now(),
): Device[] {
  const cutOff = new Date(now);
  cutOff.setDate(cutOff.getDate() - RECENT_DAYS);
  return devices.filter((device) => {
    const { lastConnectedTime }: { lastConnectedTime?: number } = device ?? {};
    return !lastConnectedTime || lastConnectedTime === -1 || lastConnectedTime > cutOff.getTime();
  });
}
