import { getErrorStatus, isClientErrorStatusCode, isRecord } from "@quarvel/core/utils/pure";
import { UserAccountType } from "@quarvel/frame/login/types";
import { useGetPageCardDataQuery } from "@quarvel/frame/pages/skeleton-page/api";
import { WirelessAccountLockCardNames } from "../names";
import { accountOfOwnLine } from "../ownLine";
import type { SwipeCardData } from "./cardData";
import type { LockUnlockCardProps } from "./LockUnlockCard";

const cardNames = [WirelessAccountLockCardNames.CONFIRMATION_SWIPE_TO_CARD];

/** The swipe card of the given account, or else of the account that has the phone in hand. */
export function useWalLanderPageLogic(givenBan: string, deviceCTN: string) {
  const ban = givenBan || accountOfOwnLine(UserAccountType.WIRELESS, UserAccountType.BAP_WIRELESS)?.ban || "";
  const { currentData, error, isFetching, refetch } = useGetPageCardDataQuery(
    { cardNames, shouldUseGetCardsV2: true, accountNumber: ban },
    // The site and the stores change the same lock.
    { refetchOnMountOrArgChange: true },
  );

  // After a failed reload the last answer may offer what has just been done.
  const data = error ? undefined : currentData?.cards?.[0]?.data;
  const lockUnlockButtonProps: LockUnlockCardProps | undefined =
    ban && isSwipeCard(data) ? { ...data, ban, deviceCTN, refetch, isFetching } : undefined;
  // The error stays until another try has succeeded.
  const canRetry = !!ban && !!error && !isFetching && !isClientErrorStatusCode(getErrorStatus(error));

  return { lockUnlockButtonProps, retry: canRetry ? refetch : undefined };
}

const isSwipeCard = (data: unknown): data is SwipeCardData =>
  isRecord(data) && typeof data.swipeText === "string";
