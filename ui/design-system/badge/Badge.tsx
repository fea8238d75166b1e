import { NumberBadge, type NumberBadgeProps } from "./NumberBadge";
import { StatusBadge, type StatusBadgeProps } from "./StatusBadge";

export type BadgeProps =
  ({ variation: "status" } & StatusBadgeProps) | ({ variation: "number" } & NumberBadgeProps);

/** A small pill beside a title: a state in words, or a count. */
export function Badge(props: BadgeProps) {
  return props.variation === "number" ? <NumberBadge {...props} /> : <StatusBadge {...props} />;
}
