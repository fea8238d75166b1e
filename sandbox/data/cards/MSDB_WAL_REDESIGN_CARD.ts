/*
 * Presents the account lock with a link to its introduction, and says how many of the customer's
 * accounts are locked.
 */
import type { LockOverviewData } from "@quarvel/features/security/dashboard";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { locksOf } from "../protection/view";
import { linkClick } from "../services/reports";

const card: Card = (call): LockOverviewData | undefined => {
  const { total, locked } = locksOf(call);
  // Zero means there is no account to count, so there is no card.
  if (total === 0) return undefined;
  const say = speaking(call);
  // Badge and title are filled in whatever the locks are; hasLockedAccount tells whether one is
  // locked. With 2 of 3 locked the title reads "2 of 3 accounts".
  return {
    title: say("Account lock", "Bloqueo de cuenta"),
    description: say(
      "Keeps anybody from moving your numbers or buying in your name.",
      "Impide que alguien transfiera tus números o compre en tu nombre.",
    ),
    lockData: {
      hasLockedAccount: locked > 0,
      lockedAccountBadge: say("Locked", "Bloqueada"),
      lockedAccountsTitle:
        total === 1
          ? say("Your account is safe", "Tu cuenta está segura")
          : say(`${locked} of ${total} accounts`, `${locked} de ${total} cuentas`),
    },
    linkClick: linkClick("Account lock", "/myquarvelapp/virtual/account-lock-introduction-modal"),
  };
};

export default card;
