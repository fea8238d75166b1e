import { FLAT } from "@quarvel/frame/navigation/headers/builders";
import { register } from "@quarvel/frame/register";
import type { PaymentHistoryParams } from "./names";

const wayBack = (params: PaymentHistoryParams | undefined) => ({
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false, linkClickData: params?.linkClickData },
  headerRightShown: false,
});

export default {
  init() {
    register.screen("PaymentHistoryPageZidarudu", {
      at: "root",
      load: () => import("./PaymentHistoryZidarudu"),
      header: ({ route: { params } }) => ({
        ...wayBack(params),
        title: params?.accountNumber ?? "",
        headerTransparent: true,
      }),
    });
    register.screen("PaymentHistoryPage", {
      at: "root",
      load: () => import("./PaymentHistory"),
      header: ({ route: { params } }) => ({
        ...wayBack(params),
        title: params?.headerTitle ?? "",
        headerStyle: FLAT,
      }),
    });
  },
};
