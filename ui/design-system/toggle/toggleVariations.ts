export const ToggleBaseVariations = { DEFAULT: "default", ON_BLUE: "onBlue" } as const;

/** Content from the server may bring another word: it is drawn like the default. */
export type ToggleVariation =
  (typeof ToggleBaseVariations)[keyof typeof ToggleBaseVariations] | (string & {});

export const isOnBlue = (variation: ToggleVariation | undefined) =>
  variation === ToggleBaseVariations.ON_BLUE;

/** The words beside a switch; the texts bring them in the customer's language. */
export const ToggleState = { ON: "on", OFF: "off" } as const;
