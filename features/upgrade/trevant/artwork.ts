/** The programme's drawings, 32 by 32, in any colour. */
const drawing =
  (...paths: string[]) =>
  (color: string) =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32"><path fill-rule="evenodd" fill="${color}" d="${paths.join("")}"/></svg>`;

/**
 * Each outline starts with an absolute M and ends with Z, so `drawing` can join it to another path
 * without a separator; a relative start would shift the sign with whatever outline comes before
 * it. The sign runs from y 10 to 23 around x 16 and has to lie within the inner outline of the
 * phone or the badge. Under the even-odd rule that inner outline cuts a hole, and a shape inside
 * the hole is filled again.
 */
const DOLLAR =
  "M15 10h2v1.6c1.7.3 2.8 1.3 2.9 2.7h-2c-.1-.7-.8-1.1-1.9-1.1-1.2 0-1.9.5-1.9 1.2 0 .6.5 1 1.6 1.2l1.4.3c2 .4 3 1.3 3 2.8 0 1.6-1.2 2.7-3.1 3V23h-2v-1.3c-1.9-.3-3.1-1.3-3.2-2.9h2c.1.8.9 1.3 2.2 1.3 1.3 0 2.1-.5 2.1-1.3 0-.6-.5-1-1.5-1.2l-1.5-.3c-2-.4-3-1.3-3-2.7 0-1.5 1.1-2.6 2.9-2.9Z";

/** A phone with a dollar sign. */
export const phoneTradeIn = drawing(
  "M10 2h12a3 3 0 0 1 3 3v22a3 3 0 0 1-3 3H10a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Zm0 2a1 1 0 0 0-1 1v22a1 1 0 0 0 1 1h12a1 1 0 0 0 1-1V5a1 1 0 0 0-1-1H10Z",
  DOLLAR,
);

/** A dollar sign in a scalloped badge. */
export const dollarCircled = drawing(
  "M16.0 2.8A4.3 4.3 0 0 1 23.8 5.3A4.3 4.3 0 0 1 28.6 11.9A4.3 4.3 0 0 1 28.6 20.1A4.3 4.3 0 0 1 23.8 26.7A4.3 4.3 0 0 1 16.0 29.2A4.3 4.3 0 0 1 8.2 26.7A4.3 4.3 0 0 1 3.4 20.1A4.3 4.3 0 0 1 3.4 11.9A4.3 4.3 0 0 1 8.2 5.3A4.3 4.3 0 0 1 16.0 2.8ZM16.0 4.8A3.7 3.7 0 0 1 22.6 6.9A3.7 3.7 0 0 1 26.7 12.5A3.7 3.7 0 0 1 26.7 19.5A3.7 3.7 0 0 1 22.6 25.1A3.7 3.7 0 0 1 16.0 27.2A3.7 3.7 0 0 1 9.4 25.1A3.7 3.7 0 0 1 5.3 19.5A3.7 3.7 0 0 1 5.3 12.5A3.7 3.7 0 0 1 9.4 6.9A3.7 3.7 0 0 1 16.0 4.8Z",
  DOLLAR,
);

/** A rising line with an arrow. */
export const upwardsGraph = drawing(
  "M20 7h9v9h-2v-5.6L17.5 20 12.5 15 4.4 23.1 3 21.7l9.5-9.5 5 5L25.6 9H20V7Z",
);
