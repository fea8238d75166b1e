/** What the name of a device or a group may hold beside letters, digits and spaces. */
export const ALLOWED_SPECIAL_CHARS = '!@#$%&*+`()_-{}[]/\\":;=?<>.,~^';

export const hasOnlyNameCharacters = (name: string, specialCharacters = ALLOWED_SPECIAL_CHARS) =>
  [...name].every((character) => /[A-Za-z0-9 ]/.test(character) || specialCharacters.includes(character));
