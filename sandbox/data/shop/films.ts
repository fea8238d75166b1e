/** Drawn by tools/films.mjs, each with its first frame. */
const NAMES = ["network", "gateway", "setup", "booster"] as const;
const TYPES = { mp4: "video/mp4", jpg: "image/jpeg" };

/**
 * Four names by two endings make eight files, such as "setup.mp4". `as const` on the names is what
 * lets the compiler refuse others; without it `filmUrl` would accept any name before the ending.
 */
type FilmFile = `${(typeof NAMES)[number]}.${keyof typeof TYPES}`;

export const SHOP_FILMS_PATH = "/content/films";

export const filmUrl = ({ site }: { site: string }, file: FilmFile) => `${site}${SHOP_FILMS_PATH}/${file}`;

export function filmOf(file = "") {
  const [name, ending] = file.split(".");
  const type = Object.entries(TYPES).find(([each]) => each === ending)?.[1];
  if (!type || !NAMES.some((each) => each === name)) return undefined;
  return { file: new URL(`./films/${file}`, import.meta.url), type };
}
