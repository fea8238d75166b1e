import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { title } from "./titles";

export default {
  init() {
    register.skeletonCard(
      "WLS_DEVICE_ASSOCIATION_CARD",
      () => import("./association/DeviceAssociationCard"),
      SlimCardSkeleton,
    );
    register.screen(InternetStackScreenName.DEVICE_DETAILS, {
      at: ["root", "tabs"],
      load: () => import("./DevicePage").then((file) => file.DevicePage),
      header: () => ({ headerShown: false }),
    });
    register.screen(InternetStackScreenName.WIRELESS_DEVICE_ASSOCIATION_MODAL, {
      at: "root",
      load: () => import("./association/AssociationScreen").then((file) => file.AssociationScreen),
      header: () => ({
        title: title("devicePageTitles.association"),
        headerShown: true,
        headerBackButtonShown: true,
        headerBackButtonOptions: { labelVisible: false },
        headerRightShown: false,
      }),
    });
  },
};
