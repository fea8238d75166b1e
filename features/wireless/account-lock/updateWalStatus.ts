import { API_ROUTES } from "@quarvel/core/config";
import { RequestMethod, tell } from "@quarvel/core/network";
import { dropConfirmed, isLagging, keepConfirmed, sendOrLook } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { type AccountLock, type LockStatusAnswer, WalStatus } from "./lock";
import { fetchLocks, LOCKS } from "./state";

const send = (bans: AccountLock[]) =>
  tell(API_ROUTES.PEMBERLO.updateSafeguardStatus, {
    requestMethod: RequestMethod.POST,
    bodyParams: { bans },
  });

/** Locks and unlocks accounts. If the answer is lost, the locks themselves tell what became of it. */
export async function updateWalStatus(locks: AccountLock[]): Promise<ServiceResult<unknown>> {
  const wishes = [...locks].sort((one, other) => one.ban.localeCompare(other.ban));
  const result = await sendOrLook({
    name: {
      thing: `locks ${wishes.map(({ ban }) => ban)}`,
      wish: wishes.map(({ status }) => status).join(),
    },
    send: () => send(locks),
    async look(): Promise<ServiceResult<LockStatusAnswer>> {
      // Any of them may have been changed before by itself, or with others.
      const things = locks.map(thingOf);
      if (things.some(isLagging))
        return [new Error("The locks are from before an earlier change"), undefined];
      things.forEach(dropConfirmed);
      return fetchLocks();
    },
    isMade: (answer) => areMade(locks, answer),
  });
  if (!result[0]) {
    locks.forEach(keepLock);
    // The cards that count locked accounts can't tell whether they are old. This answer can, and has them ask again.
    void fetchLocks();
  }
  return result;
}

const thingOf = ({ ban }: AccountLock) => `lock ${ban}`;

const keepLock = (lock: AccountLock) =>
  void keepConfirmed<LockStatusAnswer>({
    thing: thingOf(lock),
    reading: LOCKS,
    isMade: (answer) => areMade([lock], answer),
    lay: ({ accounts, ...answer }) => ({
      ...answer,
      accounts: accounts?.map((account) => (account.ban === lock.ban ? { ...account, ...lock } : account)),
    }),
    askAgain() {
      void fetchLocks();
      realTimeUpdateService.announceAgain(UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT);
    },
  });

/** `undefined` while the service itself doesn't know how one of them stands. */
function areMade(locks: AccountLock[], { accounts = [] }: LockStatusAnswer): boolean | undefined {
  const seen = locks.map((lock) => {
    const status = accounts.find(({ ban }) => ban === lock.ban)?.status ?? WalStatus.UNKNOWN;
    return status === WalStatus.UNKNOWN ? undefined : status === lock.status;
  });
  return seen.includes(false) ? false : seen.includes(undefined) ? undefined : true;
}
