import * as names from "@quarvel/features/services/names";
import {
  DefaultServicesCardSkeleton,
  SlimCardSkeleton,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";

const wireless = () => import("@quarvel/features/services/wireless-cards");
const internet = () => import("@quarvel/features/services/internet-cards");
const more = () => import("@quarvel/features/services/more-cards");

export const ServiceLanderModule = {
  init() {
    register.tabStack("servicesLander", () => import("./ServicesLanderStackScreen"), [
      names.WIRELESS_DEVICES_CARD,
      names.INTERNET_SERVICE_CARD,
    ]);

    const card = register.pageBuilderCard;
    card(
      names.WIRELESS_DEVICES_CARD,
      () => wireless().then((room) => room.WirelessDevicesCard),
      SlimCardSkeleton,
    );
    card(
      names.WIRELESS_ADD_A_LINE_CARD,
      () => wireless().then((room) => room.WirelessAddALineCard),
      SlimCardSkeleton,
    );
    card(names.BUILD_A_PLAN_CARD, () => wireless().then((room) => room.BuildAPlanCard), SlimCardSkeleton);
    card(
      names.INTERNET_SERVICE_CARD,
      () => internet().then((room) => room.InternetServicesCard),
      DefaultServicesCardSkeleton,
    );
    card(names.MORE_SERVICES_CARD, () => more().then((room) => room.MoreServicesCard));
    card(names.SUPPORT_UPSELL_CARD, () => more().then((room) => room.SupportUpsellCard));
    card(names.SMB_ZIDARUDU_CARD, () => more().then((room) => room.SmbZidaruduCard));
    card(names.PREPAID_ZIDARUDU_CARD, () => more().then((room) => room.PrepaidZidaruduCard));
    card(names.TESSALY_CARD_ZIDARUDU, () => more().then((room) => room.TessalyZidaruduCard));
    for (const name of [
      names.WIRELESS_EXPLORE_MORE_CARD,
      names.INTERNET_EXPLORE_MORE_CARD,
      names.SUPPORT_EXPLORE_MORE_CARD,
    ])
      card(name, () => more().then((room) => room.ExploreMoreServicesCard));
  },
};
