export const en = {
  priceLockup: {
    asLowAs: "as low as",
    perUnit: "per {unit}",
    perMonth: "per month",
    perMonthShort: "/mo.",
  },
};
