/*
 * Registers the benefits card under its id, with a loader that imports the card's code when
 * called.
 */
import { register } from "@quarvel/frame/register";

const KINDREL_BENEFITS_CARD_ID = "KINDREL_BENEFITS_CARD";

export const KindrelModule = {
  init() {
    register.skeletonCard(KINDREL_BENEFITS_CARD_ID, () => import("./KindrelBenefitsCard"));
  },
};
