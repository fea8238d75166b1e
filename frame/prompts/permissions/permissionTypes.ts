// Numbered, because log lines print the name of a number.

export enum RequestedPermissionType {
  LOCATION = 0,
  NOTIFICATION = 1,
}

export enum PermissionRequestResult {
  PERMISSION_UNAVAILABLE = 0,
  FAILED_TO_REQUEST = 1,
  DENIED = 2,
  GRANTED = 3,
  USER_REDIRECTED_TO_SETTINGS = 4,
}

export enum NotificationPermissionRequestTime {
  ONBOARDING = 0,
  ON_1ST_LOGIN = 1,
  ON_2ND_LOGIN = 2,
}
