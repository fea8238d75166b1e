/*
 * Turns a shadow's name into a style. No shadow gives undefined, which can stand in a style array
 * or be spread without effect.
 */
import { BoxShadow } from "@quarvel/ui/design-system/tokens";

export const ListShadow = { None: "none", Standard: "standard" } as const;

export type ListShadowName = (typeof ListShadow)[keyof typeof ListShadow];

/** One block floats higher than single rows do. */
export function getListShadowStyle(shadow: ListShadowName = ListShadow.None, variant?: string) {
  if (shadow === ListShadow.None) return undefined;
  return variant === "rounded" ? BoxShadow.shadowMd : BoxShadow.shadowSm;
}
