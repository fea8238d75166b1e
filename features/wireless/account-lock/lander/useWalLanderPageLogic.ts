/*
 * Joins two queries, the swipe card's page data and the lock status of the accounts, into what the
 * lander's foot shows. The account is settled first because both the card query and the lookup in
 * the status answer use it. The card's props need both answers; failures of either query are
 * gathered into one `retry`.
 */
import { getErrorStatus, isClientErrorStatusCode, isRecord } from "@quarvel/core/utils/pure";
import { UserAccountType } from "@quarvel/frame/login/types";
import { useGetPageCardDataQuery } from "@quarvel/frame/pages/skeleton-page/api";
import { WalStatus } from "../lock";
import { WirelessAccountLockCardNames } from "../names";
import { accountOfOwnLine } from "../ownLine";
import { useGetWirelessAccountLockStatusQuery } from "../state";
import type { SwipeCardData } from "./cardData";
import type { LockUnlockCardProps } from "./LockUnlockCard";

const cardNames = [WirelessAccountLockCardNames.CONFIRMATION_SWIPE_TO_CARD];

/** The swipe card of the given account, or else of the account that has the phone in hand. */
export function useWalLanderPageLogic(givenBan: string, deviceCTN: string) {
  // `||` and not `??`, because the page passes an empty string when no account was named. If the
  // own line gives none either, neither the card nor `retry` is offered.
  const ban = givenBan || accountOfOwnLine(UserAccountType.WIRELESS, UserAccountType.BAP_WIRELESS)?.ban || "";
  const card = useGetPageCardDataQuery({ cardNames, shouldUseGetCardsV2: true, accountNumber: ban });
  // How the account is locked: the site and the stores change it, too.
  const locks = useGetWirelessAccountLockStatusQuery();

  // `currentData` is empty while another account's card loads, where `data` would still hold the
  // former account's.
  const data = card.currentData?.cards?.[0]?.data;
  const { accounts, terms, labels } = locks.data ?? {};
  // Until the accounts are known the account passes as lockable, so the notice does not flash up
  // during loading. An empty list does rule it out.
  const isLockable = !accounts || accounts.some((account) => account.ban === ban);
  // The card's data is spread first, so the status and the other fields below it take precedence
  // over fields of the same name.
  const lockUnlockButtonProps: LockUnlockCardProps | undefined =
    ban && isLockable && locks.data && isSwipeCard(data)
      ? {
          ...data,
          status: accounts?.find((account) => account.ban === ban)?.status ?? WalStatus.UNKNOWN,
          terms,
          labels,
          ban,
          deviceCTN,
          refetch: card.refetch,
          isFetching: card.isFetching,
        }
      : undefined;

  // The error stays until another try has succeeded.
  const failed = [card, locks].filter(
    ({ error, isFetching }) => error && !isFetching && !isClientErrorStatusCode(getErrorStatus(error)),
  );
  // Repeats only the queries that failed; an answer already there is kept.
  const retry = () => {
    for (const { refetch } of failed) refetch();
  };
  // A failed refresh offers no retry as long as the card can still be shown from earlier data.
  const canRetry = !!ban && isLockable && !lockUnlockButtonProps && failed.length > 0;

  return { isLockable, lockUnlockButtonProps, retry: canRetry ? retry : undefined };
}

/**
 * `{}` is refused, but the fields of a filled record are not looked at, so they stay optional for
 * the card.
 */
const isSwipeCard = (data: unknown): data is SwipeCardData => isRecord(data) && Object.keys(data).length > 0;
