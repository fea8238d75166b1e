import type { GuestCall } from "../../frame/routes";

/** The promotion covers the home page, so it runs only for a browser that asks for it. */
export const promotionChoiceOf = ({ state }: GuestCall) => state("promotion", () => ({ isRunning: false }));
