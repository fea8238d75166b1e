/*
 * Spanish carousel texts, typed so that no English key is missing.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  carouselArrows: {
    previous: "Anterior",
    next: "Siguiente",
    slide: "Diapositiva",
    place: "{item} {position} de {count}",
  },
};
