import { wordsOver } from "@quarvel/core/i18n";
import { text } from "./texts";
import { en } from "./texts.en";

export type BillLabels = typeof en.billAndPayment;

const KEYS = Object.keys(en.billAndPayment) as (keyof BillLabels)[];

/** The built-in texts of the bill cards, with the server's laid over them in the order given. */
export const billLabels = (...fromServer: (object | undefined)[]): BillLabels =>
  fromServer.reduce(
    wordsOver<BillLabels>,
    Object.fromEntries(KEYS.map((key) => [key, text(`billAndPayment.${key}`)])) as BillLabels,
  );

/** Fills the first "[[key]]" of each key. Amounts hold "$", which `replace` would read as a pattern. */
export const fill = (template: string, values: Record<string, string | undefined>): string =>
  Object.entries(values).reduce(
    (filled, [key, value = ""]) => filled.replace(`[[${key}]]`, () => value),
    template,
  );
