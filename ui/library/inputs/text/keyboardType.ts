/** What the keyboard's return key says. */
export const KeyboardType = { DONE: "done", NEXT: "next", DEFAULT: "default" } as const;

export const NUMBER_KEYBOARD_TYPE = "number-pad";
