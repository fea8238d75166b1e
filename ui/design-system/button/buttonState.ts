/**
 * Names the variants and the states of a button and joins one of each into the key of a look. The
 * types derive from these constants, so a new variant extends the look names by itself.
 */
export const ButtonVariants = {
  primary: "primary",
  secondary: "secondary",
  tertiary: "tertiary",
  frameless: "frameless",
} as const;

export type ButtonVariant = keyof typeof ButtonVariants;

export const ButtonState = { DEFAULT: "default", PRESSED: "pressed", DISABLED: "disabled" } as const;

type State = (typeof ButtonState)[keyof typeof ButtonState];

export type ButtonLookName = ButtonVariant | `${"pressed" | "disabled"}${Capitalize<ButtonVariant>}`;

/** "primary", "pressedPrimary", "disabledPrimary". */
export function getVariantKey(variant: ButtonVariant, state: State): ButtonLookName {
  // The default state adds no prefix; the other values become part of the key, so renaming one
  // breaks the lookup.
  if (state === ButtonState.DEFAULT) return variant;
  return `${state}${variant.charAt(0).toUpperCase()}${variant.slice(1)}` as ButtonLookName;
}

/** A disabled button looks disabled even while a finger rests on it. */
export function getButtonState({ pressed, disabled }: { pressed: boolean; disabled: boolean }): State {
  if (disabled) return ButtonState.DISABLED;
  return pressed ? ButtonState.PRESSED : ButtonState.DEFAULT;
}
