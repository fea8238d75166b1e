import { type MissedAdd, tellMissedAdd } from "@quarvel/features/buying/to-cart";
import { text } from "./texts";

/** Says what became of an upgrade that isn't in the cart, or not for certain. */
export const tellNotOrdered = (missed: MissedAdd): void =>
  tellMissedAdd(missed, {
    ...(missed.kind === "unknown"
      ? { title: text("upgradeOrder.unknown") }
      : { title: text("upgradeOrder.refused"), text: text("upgradeOrder.refusedText") }),
  });
