export { Badge, type BadgeProps } from "./Badge";
export { BadgeContainer, type BadgeContainerProps } from "./BadgeContainer";
export { type BadgeVariant, getBadgeVariants } from "./getBadgeVariants";
