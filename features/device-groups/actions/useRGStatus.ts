import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { RouterStatus } from "@quarvel/features/home-network/names";
import { selectIsGatewayRebooting } from "@quarvel/features/home-network/restart";

/** A gateway that restarts counts as offline, be it alone or with its network. Lines need none. */
export function useRGStatus(ban: string | undefined, rgStatus: string | undefined) {
  const { isWirelessOnlyAccount, accountBan } = useAppSelector(selectAccountInfo);
  const isRebooting = useAppSelector(selectIsGatewayRebooting(ban ?? accountBan));
  return {
    isRebooting,
    isRGStatusOffline: !isWirelessOnlyAccount && (isRebooting || rgStatus === RouterStatus.OFFLINE),
  };
}
