/*
 * Lists a home's network extenders from the store under one title. It reads the loading status and
 * two device lists, lets `extendersAmong` choose between the lists, and then shows a skeleton,
 * nothing or the card.
 */
import { useAppSelector } from "@quarvel/core/store";
import { NetworkExtender } from "@quarvel/features/home-network/hardware";
import {
  ConnectedDevicesServiceStatus,
  pdHardwareDevicesSelector,
  pdNetworkDevicesSelector,
  selectConnectedDevicesServiceStatus,
} from "@quarvel/features/home-network/household";
import { RowsSkeleton, TitledCard } from "@quarvel/features/home-network/sections";
import { extendersAmong } from "./extendersAmong";

export interface WifiEquipmentCardProps {
  eyebrow?: string;
  ban?: string;
}

/** The home's extenders; nothing for a home without. */
export function WifiEquipmentCard({ eyebrow, ban = "" }: WifiEquipmentCardProps) {
  const status = useAppSelector(selectConnectedDevicesServiceStatus);
  const extenders = extendersAmong(
    useAppSelector(pdHardwareDevicesSelector),
    useAppSelector(pdNetworkDevicesSelector),
  );

  // Asked before the empty check, or a home with extenders could show nothing until its devices
  // arrive. The skeleton also hides extenders that are already in the store.
  if (status === ConnectedDevicesServiceStatus.LOADING) return <RowsSkeleton title={eyebrow} count={1} />;
  if (extenders.length === 0) return null;
  return (
    <TitledCard title={eyebrow}>
      {extenders.map((extender) => (
        <NetworkExtender key={extender.macId} extender={extender} ban={ban} />
      ))}
    </TitledCard>
  );
}
