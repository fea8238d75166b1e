import type { en } from "./texts.en";

export const es: typeof en = {
  carouselArrows: { previous: "Anterior", next: "Siguiente", place: "{item} {position} de {count}" },
};
