import type { en } from "./texts.en";

const links = {
  linkText: "¿Tienes problemas para actualizar?",
  linkHref: "https://www.quarvel.example/es-us/support/article/wireless/KM1042317/",
  logoImageAlt: "Quarvel",
  middleImageAlt: "Un teléfono que descarga una actualización",
};

export const es: typeof en = {
  forceUpgrade: {
    ...links,
    text: "Es hora de actualizar myQuarvel",
    subtext: "Esta versión ya no funciona con nuestro servicio. La nueva protege tu cuenta.",
    mainButtonText: "Actualizar ahora",
    textBetweenButtons: "o",
    secondButtonText: "Usar nuestro sitio web",
    secondButtonHref: "https://www.quarvel.example/es-us",
  },
  softUpgrade: {
    ...links,
    text: "Hay un nuevo myQuarvel",
    subtext: "Actualiza para tener las últimas funciones y mejoras.",
    mainButtonText: "Actualizar ahora",
    textBetweenButtons: "o",
    secondButtonText: "Ahora no",
  },
};
