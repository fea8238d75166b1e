import { API_ROUTES } from "@quarvel/core/config";
import { RequestMethod, tell } from "@quarvel/core/network";
import { dropConfirmed, keepConfirmed, sendOrLook, settle } from "@quarvel/core/sending";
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
  const name = {
    thing: `locks ${wishes.map(({ ban }) => ban)}`,
    wish: wishes.map(({ status }) => status).join(),
  };
  let isLagging = false;
  const result = await sendOrLook({
    name,
    send: () => send(locks),
    look() {
      // Any of them may have been changed before by itself, or with others.
      for (const lock of locks) if (dropConfirmed(thingOf(lock))) isLagging = true;
      return fetchLocks();
    },
    // What the service shows from before that change can look like this one.
    isMade: (answer) => (isLagging ? undefined : areMade(locks, answer)),
  });
  // The next press would begin with a look, which can't tell either: it sends at once.
  if (isLagging) settle(name);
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
