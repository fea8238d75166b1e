import { cancelGoingBack, FLAT } from "@quarvel/frame/navigation/headers/builders";
import { register } from "@quarvel/frame/register";
import { title } from "./titles";

export default {
  init() {
    register.screen("managePaymentMethods", {
      at: "root",
      load: () => import("./list/ManagePaymentMethods"),
      header: ({ route }) => ({
        title: " ",
        headerRightShown: false,
        headerStyle: FLAT,
        headerBackButtonShown: true,
        headerBackButtonOptions: { labelVisible: false, linkClickData: route.params?.linkClickData },
      }),
    });
    register.screen("editPaymentMethod", {
      at: "root",
      load: () => import("./edit/EditPaymentMethodScreen"),
      header: () => ({
        title: title("storedMethodsTitles.edit"),
        headerTransparent: true,
        headerLeft: cancelGoingBack(),
        headerRightShown: false,
      }),
    });
  },
};
