/*
 * Turns the product codes of a combined bill into a readable list of names and puts it in the
 * template's place for `key`. Codes without a product are left out.
 */
import { fill } from "./labels";
import { text } from "./texts";

type ProductName = "INTERNET" | "TV" | "HOME_PHONE" | "WIRELESS";

const PRODUCTS: Record<string, ProductName> = { OTTVM: "HOME_PHONE", WSPBAN: "WIRELESS", WDM: "WIRELESS" };

/** These count only beside the code of the bundle that holds them. */
const BUNDLE = "UMC";
const BUNDLED: Record<string, ProductName> = { HSIA: "INTERNET", VBP: "TV", CVOIP: "HOME_PHONE" };

export function formatCombinedBillServices(codes: string[], template: string, key: string): string {
  // Collected in the order of `BUNDLED`, not of `codes`.
  const bundled = Object.entries(BUNDLED).flatMap(([code, product]) =>
    codes.includes(code) ? [product] : [],
  );
  // For UMC, VBP and HSIA, the first yields INTERNET and TV, and the other two yield nothing by
  // themselves.
  const names = codes
    .flatMap((code) => (code === BUNDLE ? bundled : (PRODUCTS[code] ?? [])))
    .map((product) => text(`billProducts.${product}`));
  return fill(template, { [key]: listOf(names) });
}

function listOf(names: string[]): string {
  if (names.length < 2) return names.join("");
  // These words must bring their own spaces, as none are added around them below.
  const and = text(names.length === 2 ? "billProducts.andOfTwo" : "billProducts.andOfMany");
  const list = names.slice(0, -1).join(", ") + and + names.at(-1);
  // The Spanish "y" can't stand before its own sound.
  return list.replace(/ y (?=i)/i, " e ");
}
