/*
 * Tells the frame about the lock's four steps, held in one stack at the root, and about its card,
 * once init is called.
 */
import {
  MobileSecurityModalStackScreenName as Names,
  SAFEGUARD_STACK,
} from "@quarvel/features/security/names";
import { CardNames } from "@quarvel/frame/pages/card-factory/names";
import { register } from "@quarvel/frame/register";

export const SafeguardModule = {
  init() {
    register.screen(SAFEGUARD_STACK, {
      at: "root",
      // Imported inside a function, so the navigator's code is loaded only when it is asked for.
      load: () => import("./SafeguardNavigator"),
      holds: [
        Names.SAFEGUARD_INTRO,
        Names.SAFEGUARD_ACCOUNT_LIST,
        Names.SAFEGUARD_MORE_INFO,
        Names.SAFEGUARD_TERMS_AND_CONDITIONS,
      ],
    });
    register.skeletonCard(CardNames.WAL_SECURITY_CARD, () => import("./WalSecurityCard"));
  },
};
