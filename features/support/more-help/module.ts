/*
 * Registers one card id with two engines, which get different components: MoreHelpCard for
 * skeletons and MoreHelpCardV3 for the page builder.
 */
import { register } from "@quarvel/frame/register";

const MORE_HELP_CARD_ID = "MORE_HELP_CARD_FS";

export const moreHelpModule = {
  init() {
    register.skeletonCard(MORE_HELP_CARD_ID, () => import("./MoreHelpCard"));
    register.pageBuilderCard(MORE_HELP_CARD_ID, () => import("./MoreHelpCardV3"));
  },
};
