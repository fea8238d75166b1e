/*
 * Connects card names from the server's feed to the components that draw them. Nothing is
 * registered until init runs. Each entry gives a loader with a dynamic import, so a template's
 * code is fetched when its loader is called and not when this module is read. The optional third
 * argument is a placeholder whose icon side matches the card's layout.
 */
import {
  SkeletonHolderWithLeftIcon as LeftIcon,
  SkeletonHolderWithRightIcon as RightIcon,
} from "@quarvel/features/account-overview/placeholders";
import {
  CardNames,
  IMAGE_RIGHT_CARD_TEMPLATE_KEY,
} from "@quarvel/frame/pages/skeleton-page/account-overview";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    const cardWithImage = () => import("./image/CardWithImageTemplate");
    register.skeletonCard(CardNames.CardWithImageTemplate, cardWithImage, LeftIcon);
    // The same loader serves both image cards; only the placeholder differs, with its icon on the
    // right.
    register.skeletonCard(IMAGE_RIGHT_CARD_TEMPLATE_KEY, cardWithImage, RightIcon);
    register.skeletonCard("DEBUG_INFORMATION_CARD", cardWithImage);
    register.skeletonCard(CardNames.CardPromoTemplate, () => import("./promo/CardPromoTemplate"));
    register.skeletonCard(CardNames.DeviceUpgradeTemplate, () => import("./upgrade/DeviceUpgradeTemplate"));
    register.skeletonCard(
      CardNames.CaseManagementTemplate,
      () => import("./status/CaseManagementTemplate"),
      LeftIcon,
    );
    register.skeletonCard("StatusCardTemplate", () => import("./status/StatusCardTemplate"), LeftIcon);
    register.skeletonCard("MSDB_CARD", () => import("./security/MsdbCard"), LeftIcon);
    register.skeletonCard("SUSPENDED_CANCELED_CARD", () => import("./suspended/SuspendedCanceledTemplate"));
  },
};
