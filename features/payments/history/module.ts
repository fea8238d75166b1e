/*
 * Registers the two payment history screens at the root, each with its own header and with its
 * page behind a dynamic import. Both headers share the back button from wayBack and differ in
 * title, in background and in what a press on that button reports.
 */
import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { FLAT } from "@quarvel/frame/navigation/headers/builders";
import type { LinkClickData } from "@quarvel/frame/navigation/root";
import { register } from "@quarvel/frame/register";

const wayBack = (linkClickData: LinkClickData | undefined) => ({
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false, linkClickData },
  headerRightShown: false,
});

/**
 * Fixed for the newer page, while the classic one takes its report from the route's params.
 */
const TO_THE_ACCOUNT = {
  linkName: "Back_Arrow",
  linkPosition: LinkPosition.BODY,
  linkDestinationUrl: PageUrl[PageName.ACCOUNT],
};

export default {
  init() {
    register.screen("PaymentHistoryPageZidarudu", {
      at: "root",
      load: () => import("./PaymentHistoryZidarudu"),
      header: ({ route: { params } }) => ({
        ...wayBack(TO_THE_ACCOUNT),
        title: params?.accountNumber ?? "",
        headerTransparent: true,
      }),
    });
    register.screen("PaymentHistoryPage", {
      at: "root",
      load: () => import("./PaymentHistory"),
      header: ({ route: { params } }) => ({
        ...wayBack(params?.linkClickData),
        title: params?.headerTitle ?? "",
        headerStyle: FLAT,
      }),
    });
  },
};
