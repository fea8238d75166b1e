/*
 * Registers the promotion as a signed-in overlay, imported on demand.
 */
import { register } from "@quarvel/frame/register";

export const promotionModule = {
  init() {
    register.overlay(() => import("./PromotionModal"), { signedInOnly: true });
  },
};
