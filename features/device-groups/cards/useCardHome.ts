import { useAppSelector } from "@quarvel/core/store";
import {
  type GroupsAnalytics,
  type HomeGroups,
  holdGroups,
  homeOf,
  selectHeldHome,
  setAnalyticsData,
  withConfirmedGroups,
} from "@quarvel/features/device-groups/actions";
import type { DeviceGroupsAnswer } from "@quarvel/features/device-groups/names";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useMemo, useRef } from "react";

export interface GroupsCardProps {
  data?: DeviceGroupsAnswer;
  analytics?: GroupsAnalytics;
}

/**
 * Hands a card's home to the store, and answers it with the changes made since. Cards of several homes are mounted
 * at once: only the one in front may put its home in the place of another.
 */
export function useCardHome({ data: delivered, analytics }: GroupsCardProps): HomeGroups | undefined {
  const data = useMemo(() => delivered && withConfirmedGroups("cards", delivered), [delivered]);
  const isFocused = useIsFocused();
  const held = useAppSelector(selectHeldHome);
  const isHeld = !!data && held?.ban === data.ban;
  const handedOver = useRef<DeviceGroupsAnswer>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a card does not fight for the store when it loses it.
  useEffect(() => {
    if (!data) return;
    if (isFocused) setAnalyticsData(analytics);
    if (isHeld ? handedOver.current === data : !isFocused) return;
    handedOver.current = data;
    holdGroups(data, delivered);
  }, [data, analytics, isFocused]);

  const own = useMemo(() => (data?.manageDeviceGroups && data.devices ? homeOf(data) : undefined), [data]);
  return own && isHeld ? held : own;
}
