export { permission } from "./permissions";
export type { PermissionKind, PermissionRationale, PermissionStatus, Permissions } from "./types";
