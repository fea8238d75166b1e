import type { en } from "./texts.en";

export const es: typeof en = {
  welcome: {
    title: "Te damos la bienvenida a myQuarvel",
    subtitle: "Teléfonos, internet en casa y facturas en un solo lugar",
    signIn: "Iniciar sesión",
    search: "Buscar",
  },
};
