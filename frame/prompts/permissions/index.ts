export type { PermissionStatus } from "@quarvel/platform/permissions";
export {
  checkLocationPermissions,
  getLocationPermissionStatus,
  isCameraPermissionGranted,
  requestAndroidPermissionStorage,
  requestCalendarPermissions,
  requestGeoLocationPermissions,
  requestLocationPermissionIfNeeded,
} from "./devicePermissions";
export {
  checkNotificationPermissionStatus,
  notificationPermissionRequest,
  requestNotificationPermission,
  sendPermissionRequestResultAnalytics,
} from "./notificationPermission";
export {
  getNotificationPermissionRequestTime,
  isNotificationPermissionRequestTimeOn2ndLogin,
  isNotificationPermissionRequestTimeOnboarding,
} from "./notificationRequestTime";
export {
  type StatusChange,
  subscribeNotificationPermissionStatusChanges,
  waitForNotificationPermissionResolution,
} from "./notificationStatusChanges";
export {
  NotificationPermissionRequestTime,
  PermissionRequestResult,
  RequestedPermissionType,
} from "./permissionTypes";
export {
  openCameraPermissionsNeededAlert,
  openPermissionsNeededAlert,
  openSettingsPopup,
} from "./settingsAlert";
