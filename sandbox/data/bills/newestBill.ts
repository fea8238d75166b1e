/*
 * Renders the charges of an account's newest bill as an HTML table for one page of the site. The
 * ledger supplies the bill and its breakdown supplies the sections, each of which becomes a table
 * body with the section's sum first and its items below. The total is a body of its own at the
 * end.
 */
import type { Language } from "../../frame/language";
import { escapeHtml } from "../../frame/page";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { ledgerOf } from "../ledger/ledger";
import { BILL_PAGE } from "./services";
import { breakdownOf } from "./statements";
import { dollars } from "./words";

const NEW = { en: "new", es: "nuevo" };
const TOTAL = { en: "Bill total", es: "Total de la factura" };

const STYLE = `<style>
.bill { width: 100%; margin-bottom: 24px; border-collapse: collapse; }
.bill th, .bill td { padding: 4px 0; font-weight: 400; text-align: start; vertical-align: top; }
.bill td { padding-inline-start: 16px; text-align: end; font-variant-numeric: tabular-nums; }
.bill .item { font-size: 0.875rem; color: var(--quiet); }
.bill tbody tr:first-child > * { padding-top: 12px; font-weight: 500; color: var(--title); }
.bill tbody tr:last-child > * { padding-bottom: 12px; }
.bill tbody { border-bottom: 1px solid color-mix(in srgb, var(--line) 30%, transparent); }
.bill tbody:last-child { border: 0; }
</style>`;

/**
 * Amounts arrive in dollars, as decimal strings or as a number, while the formatter wants cents:
 * "3.99" becomes 399 and prints as $3.99.
 */
const row = (name: string, amount: string | number, look = "") =>
  `<tr class="${look}"><th scope="row">${escapeHtml(name)}</th><td>${dollars(Number(amount) * 100)}</td></tr>`;

/** The charges of the newest bill, on the site's page about it. */
export function newestBillOn(path: string, world: World & { language: Language }, account: Account): string {
  // Bills come newest first, so the pattern takes the newest. Another path, or an account without
  // bills, leaves it undefined and yields an empty string.
  const [bill] = path === BILL_PAGE ? ledgerOf(world, account).bills : [];
  if (!bill) return "";
  const { period, sections } = breakdownOf(world, bill);
  const groups = sections.map(({ description, amount, items }) =>
    [
      row(description, amount),
      ...(items ?? []).map(({ description, amount, isNew }) =>
        row(isNew ? `${description} (${NEW[world.language]})` : description, amount, "item"),
      ),
    ].join(""),
  );
  return `${STYLE}<h2>${escapeHtml(period)}</h2>
<table class="bill">${[...groups, row(TOTAL[world.language], bill.cents / 100)].map((rows) => `<tbody>${rows}</tbody>`).join("")}</table>`;
}
