import { text } from "./texts";

/** What the name of a device or a group may hold beside letters, digits and spaces. */
export const ALLOWED_SPECIAL_CHARS = '!@#$%&*+`()_-{}[]/\\":;=?<>.,~^';

const refusedIn = (name: string, specialCharacters = ALLOWED_SPECIAL_CHARS) =>
  [...name].filter((character) => !/[A-Za-z0-9 ]/.test(character) && !specialCharacters.includes(character));

export const hasOnlyNameCharacters = (name: string, specialCharacters?: string) =>
  refusedIn(name, specialCharacters).length === 0;

/** What a name has to do without: "é", or in a word what is hard to see between quotation marks. */
export const refusedCharactersText = (name: string): string =>
  [
    ...new Set(
      refusedIn(name).map((one) => (/['’]/.test(one) ? text("homeControls.apostrophes") : `“${one}”`)),
    ),
  ].join(", ");
