import { sessionValue } from "@quarvel/core/session";

/** The payment page pays: it pays once at a time, and meanwhile no payment page opens. */
export const isPaying = sessionValue(() => false);

/** Figures that were asked for before this last grew may be out of date. */
export const paymentsBegun = sessionValue(() => 0);
