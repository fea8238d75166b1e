import { capitalize } from "@quarvel/core/utils/pure";
import type { Language } from "../../frame/language";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { ledgerOf } from "../ledger/ledger";
import { BILL_PAGE, BILLS_PAGE } from "./services";
import { dayText, dollars } from "./words";

const COUNTS: Record<string, number> = { [BILL_PAGE]: 1, [BILLS_PAGE]: 12 };

/** The statements that a page of the site offers as PDF, each with the value of the message that asks the app for it. */
export function statementLinksOn(path: string, world: World & { language: Language }, account: Account) {
  if (!COUNTS[path]) return [];
  return ledgerOf(world, account)
    .bills.slice(0, COUNTS[path])
    .map(({ day, cents, statementId }) => ({
      // Spanish writes months in lower case, but not at the start of a line.
      label: `${capitalize(dayText(day, world.language, { month: "long", year: "numeric" }))} · ${dollars(cents)} (PDF)`,
      value: `ACTID::${account.ban}~ACT::${account.internet ? "GANTREL" : "PRAXON"}~STMTIDSTR::${statementId}`,
    }));
}
