import { getGeneratedTestID, setTestID } from "@quarvel/core/utils/pure";

export const testIds = {
  acceptButtonTestId: setTestID("acceptButton", "label", "EulaPage"),
  acceptShareLocationTestId: setTestID("acceptShareLocation", "label", "LocationPermissionPage"),
  viewTestId: setTestID("NotificationsPermissionPageView", "View", "NotificationsPermissionPage"),
  pageButtonTestId: getGeneratedTestID("requestNotificationsBtn"),
};
