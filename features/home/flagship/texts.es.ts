import type { en } from "./texts.en";

export const es: typeof en = {
  alertsCard: { showLess: "Mostrar menos", showAll: "Mostrar las {total} alertas" },
  justForYou: { details: "Ver detalles de la oferta" },
  homeTour: {
    notLoaded: "No podemos iniciar el recorrido ahora",
    tryLater: "Inténtalo de nuevo en un momento.",
  },
};
