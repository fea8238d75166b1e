/*
 * Answers the account lock's introduction, its status and its changes for the signed-in customer,
 * and serves the icons to guests. Texts follow the call's language. A change is written to the
 * same lock state that lockOf hands out for an account.
 */
import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import type { AccountLock, LockIntro, LockStatusAnswer } from "@quarvel/features/wireless/account-lock";
import { LOCK_ICONS_PATH, lockIcons, lockIconUrl } from "../data/account-lock/icons";
import { lockTexts } from "../data/account-lock/texts";
import { devicesOf, statusOf } from "../data/account-lock/views";
import { canBeLocked, hasLock, lockOf } from "../data/wireless/lock";
import { ownAccount } from "../frame/guards";
import { defineRoutes, fail, forGuests, text } from "../frame/routes";

const { baseUrl, walIntro, walStatus } = QUERY_API_ROUTES.WIRELESS_ACCOUNT_LOCK;

export default defineRoutes({
  [`GET ${baseUrl}/${walIntro}`]: (call): LockIntro => {
    const { intro, stops, keeps, yours } = lockTexts[call.language];
    // One account that can be locked is enough to be eligible.
    return {
      isEligible: call.customer.accounts.some(canBeLocked),
      title: intro,
      items: [
        {
          title: stops.title,
          iconUrl: lockIconUrl(call, "mobile-security"),
          texts: [{ body: stops.body, bulletPoints: stops.points }],
        },
        { title: keeps.title, iconUrl: lockIconUrl(call, "bill"), texts: [{ body: keeps.body }] },
        { title: yours.title, iconUrl: lockIconUrl(call, "person-check"), texts: [{ body: yours.body }] },
      ],
    };
  },

  [`GET ${baseUrl}/${walStatus}`]: (call): LockStatusAnswer => {
    const { terms, labels } = lockTexts[call.language];
    // Accounts without a lock are left out, not listed as unlocked.
    const accounts = call.customer.accounts.filter(hasLock).map((account) => ({
      ban: account.ban,
      status: statusOf(call, account),
      devices: devicesOf(call, account, ""),
    }));
    return { accounts, terms, labels };
  },

  /** All of the changes are made, or none. */
  [`POST ${API_ROUTES.PEMBERLO.updateSafeguardStatus}`]: (call) => {
    // A body without a list counts as an empty one and ends in the 400 below.
    const bans: AccountLock[] = Array.isArray(call.body.bans) ? call.body.bans : [];
    const changes = bans.map(({ ban, status }) => ({ account: ownAccount(call.customer, ban), status }));
    // Everything is checked before the first lock is touched. With "Y" for one account and "X" for
    // another, the answer is 400 and the first keeps its state.
    const arePossible = changes.every(
      ({ account, status }) => hasLock(account) && ["Y", "N"].includes(status),
    );
    if (changes.length === 0 || !arePossible) return fail(400);
    for (const { account, status } of changes) lockOf(call, account).isLocked = status === "Y";
    return { bans };
  },

  [`GET ${LOCK_ICONS_PATH}/:file`]: forGuests(({ params }) => {
    // Only names in the map are found, so the parameter never becomes a file path.
    const icon = lockIcons.get(params.file ?? "");
    return icon ? text(icon, "image/svg+xml") : fail(404);
  }),
});
