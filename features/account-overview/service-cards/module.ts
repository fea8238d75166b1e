/*
 * Registers the loaders of the service cards by name. A card's code is imported when its loader is
 * called, and two cards share one file.
 */
import { SkeletonLeftImageRowsBox } from "@quarvel/features/account-overview/placeholders";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    const interstitials = () => import("./InterstitialCard");
    register.skeletonCard("PREPAID_CARD", () => interstitials().then((file) => file.PrepaidCard));
    register.skeletonCard("SMB_CARD", () => interstitials().then((file) => file.SmbCard));
    register.skeletonCard("WBB_CARD", () => import("./WbbCard"), SkeletonLeftImageRowsBox);
  },
};
