export type PermissionKind =
  "location" | "notifications" | "camera" | "calendar" | "storage" | "microphone" | "speech" | "contacts";

/** "denied" may be asked again, "blocked" can be changed in the system's settings alone. */
export type PermissionStatus = "granted" | "denied" | "blocked" | "unavailable";

/** Android shows it before its own question. */
export interface PermissionRationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
  buttonNeutral?: string;
}

export interface Permissions {
  /** Never asks the customer. */
  check(kind: PermissionKind): Promise<PermissionStatus>;
  request(kind: PermissionKind, rationale?: PermissionRationale): Promise<PermissionStatus>;
}
