/*
 * Spanish carousel texts; `typeof en` makes a missing key a type error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  carousel: { page: "Página {page} de {size}", previous: "Página anterior", next: "Página siguiente" },
};
