import { extractDomainFromUrl } from "@quarvel/core/utils/urls";
import { NativeUrl } from "@quarvel/frame/navigation/links";

/** Places that show a customer's own. Their links don't say so: the app's cards open them for customers alone. */
export const CUSTOMERS_PLACES = [
  NativeUrl.ACCOUNT_LANDER,
  NativeUrl.ACCOUNT_LOCK,
  NativeUrl.ACCOUNT_OVERVIEW,
  NativeUrl.ADD_ANOTHER_BACKUP_DEVICE,
  NativeUrl.AGNOSTIC_INTENT_DEVICE_SELECTION,
  NativeUrl.AUTOPAY,
  NativeUrl.BURIED_WIRE_VISIT,
  NativeUrl.CASE_DETAILS,
  NativeUrl.DEVICE_LOCATIONS,
  NativeUrl.DEVICE_PLAN_DETAILS_PAGE,
  NativeUrl.DEVICE_PLAN_OVERVIEW_PAGE,
  NativeUrl.INTERNET_DASHBOARD_PAGE,
  NativeUrl.NOTIFICATION_SETTINGS,
  NativeUrl.PAYMENT,
  NativeUrl.PERSONAL_ASSISTANT,
  NativeUrl.PROFILE,
  NativeUrl.TECHNICIAN_APPOINTMENT,
  NativeUrl.UPGRADE_DEVICE,
  NativeUrl.VELORA,
  NativeUrl.WIRELESS_DEVICE_DETAILS_PAGE,
  NativeUrl.WIRELESS_PLAN_DETAILS_PAGE,
  "native://KINDREL_BENEFITS_PAGE",
  "native://smartHome",
].map(extractDomainFromUrl);
