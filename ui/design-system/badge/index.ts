export { Badge, type BadgeProps } from "./Badge";
export type { NumberBadgeProps } from "./NumberBadge";
export type { StatusBadgeProps } from "./StatusBadge";
export type { StatusBadgeType } from "./statusBadgeLooks";
