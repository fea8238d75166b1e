import type { en } from "./texts.en";

export const es: typeof en = {
  internetLander: {
    notLoaded: "No pudimos cargar tu servicio de internet",
    noInternet: {
      title: "Aún no tienes internet en casa",
      text: "Cuando tengas internet con nosotros, lo administrarás aquí.",
    },
    forYou: "Para ti",
  },
};
