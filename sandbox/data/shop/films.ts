/** Drawn by tools/planFilm.mjs. */
const FILMS = { "network.mp4": "video/mp4", "network.jpg": "image/jpeg" };

export const SHOP_FILMS_PATH = "/content/films";

export const filmUrl = ({ site }: { site: string }, file: keyof typeof FILMS) =>
  `${site}${SHOP_FILMS_PATH}/${file}`;

export function filmOf(file: string | undefined) {
  const [name, type] = Object.entries(FILMS).find(([each]) => each === file) ?? [];
  return name && type ? { file: new URL(`./films/${name}`, import.meta.url), type } : undefined;
}
