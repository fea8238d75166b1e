import type { en } from "./texts.en";

export const es: typeof en = {
  notInAppYet: {
    title: "Aún no está en la aplicación",
    advice: "Mientras tanto, puedes hacerlo en nuestro sitio web.",
    openWebsite: "Abrir el sitio web",
  },
};
