/*
 * Spanish texts, typed after the English ones: a missing key fails to compile, a misspelt
 * placeholder does not.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  dynamicHome: {
    greetings: {
      withName: "{greeting}, {name}",
      welcome: "Hola",
      onePlace: "Todo lo que usas, en un solo lugar",
      morning: "Buenos días",
      afternoon: "Buenas tardes",
      evening: "Buenas tardes",
      night: "Buenas noches",
    },
    dismiss: "Descartar {title}",
  },
};
