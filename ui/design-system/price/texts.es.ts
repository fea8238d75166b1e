import type { en } from "./texts.en";

export const es: typeof en = {
  priceLockup: {
    asLowAs: "desde",
    perUnit: "por {unit}",
    perMonth: "al mes",
    perMonthShort: "/mes",
  },
};
