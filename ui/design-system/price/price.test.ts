import { i18n } from "@quarvel/core/i18n";
import { expect, it } from "vitest";
import { getPriceParts, getPriceResult, type PriceLockupSize } from "./price";

it.each<{
  line: string;
  size: PriceLockupSize;
  stacked: boolean;
  prefix: boolean;
  unit: string;
  suffix?: string;
}>([
  { line: "on one line", size: "LG", stacked: false, prefix: false, unit: "month", suffix: "/mo." },
  { line: "stacked under a prefix", size: "MD", stacked: true, prefix: true, unit: "month", suffix: "/mo." },
  { line: "stacked alone", size: "MD", stacked: true, prefix: false, unit: "month", suffix: "per month" },
  {
    line: "small, stacked, with prefix",
    size: "SM",
    stacked: true,
    prefix: true,
    unit: "month",
    suffix: "per month",
  },
  { line: "with a unit of one letter", size: "SM", stacked: false, prefix: true, unit: "m", suffix: "/m." },
  { line: "without a unit", size: "SM", stacked: true, prefix: true, unit: "", suffix: undefined },
])("the billing period $line reads $suffix", ({ size, stacked, prefix, unit, suffix }) => {
  expect(getPriceResult(stacked, prefix, true, unit, size).suffixValue).toBe(suffix);
});

it("a Spanish price has no English month", () => {
  i18n.locale = "es";
  const suffixOf = (stacked: boolean) => getPriceResult(stacked, false, true, "month", "SM").suffixValue;
  expect([suffixOf(false), suffixOf(true)]).toEqual(["/mes", "al mes"]);
  i18n.locale = "en";
});

it.each([
  { price: 65, shown: "$65" },
  { price: 65, decimalPlaces: 2, shown: "$65.00" },
  { price: 1184.3, shown: "$1,184.30" },
  { price: "$1,184.37", shown: "$1,184.37" },
  { price: -5.5, shown: "-$5.50" },
  { price: "Included", shown: "Included" },
  { price: "From $35", shown: "From $35" },
  { price: "", shown: "" },
])("$price is shown as $shown", ({ price, decimalPlaces, shown }) => {
  expect(getPriceParts(price, decimalPlaces).join("")).toBe(shown);
});
