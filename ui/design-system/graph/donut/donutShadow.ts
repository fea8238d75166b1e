/*
 * Turns the design system's shadow tokens into props for a vector drop shadow. `getShadowProps`
 * looks a level up by name and passes its box to `shadowPropsFromShadowBox`.
 */
import { type ShadowBox, ShadowBoxes } from "@quarvel/ui/design-system/tokens";

const SHADOW_LEVELS = {
  sm: ShadowBoxes.shadowSm,
  md: ShadowBoxes.shadowMd,
  lg: ShadowBoxes.shadowLg,
  omni: ShadowBoxes.shadowOmni,
};

export type ShadowLevel = keyof typeof SHADOW_LEVELS;

/**
 * Stands in when a box's opacity is neither a number nor a string.
 */
const DEFAULT_OPACITY = 0.2;

/** A view's shadow as the drop shadow of a vector drawing. */
export function shadowPropsFromShadowBox(
  box: Omit<ShadowBox, "shadowOpacity"> & { shadowOpacity?: unknown },
) {
  const opacity = box.shadowOpacity;
  return {
    dx: box.shadowOffset.width,
    dy: box.shadowOffset.height,
    stdDeviation: box.shadowRadius,
    floodColor: box.shadowColor,
    floodOpacity: typeof opacity === "number" || typeof opacity === "string" ? opacity : DEFAULT_OPACITY,
  };
}

export function getShadowProps(level?: string) {
  // Unknown names give no shadow instead of an error. Asking for own keys also rules out inherited
  // names such as "toString".
  if (!level || !Object.hasOwn(SHADOW_LEVELS, level)) return undefined;
  return shadowPropsFromShadowBox(SHADOW_LEVELS[level as ShadowLevel]);
}
