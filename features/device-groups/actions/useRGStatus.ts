import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { RouterStatus } from "@quarvel/features/home-network/names";
import { selectIsRebootingByBan } from "@quarvel/features/home-network/restart";

/** A gateway that restarts counts as offline. Lines need none. */
export function useRGStatus(ban: string | undefined, rgStatus: string | undefined) {
  const { isWirelessOnlyAccount, accountBan } = useAppSelector(selectAccountInfo);
  const isRebooting = useAppSelector((state) => !!selectIsRebootingByBan(state)[ban ?? accountBan]);
  return {
    isRebooting,
    isRGStatusOffline: !isWirelessOnlyAccount && (isRebooting || rgStatus === RouterStatus.OFFLINE),
  };
}
