import type { en } from "./texts.en";

export const es: typeof en = {
  welcome: {
    title: "Te damos la bienvenida a myQuarvel",
    subtitle: "Teléfonos, internet en casa y facturas en un solo lugar",
    signIn: "Iniciar sesión",
    search: "Buscar",
    trialTitle: "Todo tu mundo, conectado",
    trialText: "Prueba nuestra red en tu propio teléfono con una eSIM.",
    trialLink: "Empieza tu prueba",
    shopTitle: "Tienda",
    shopText: "Teléfonos, planes e internet en casa",
  },
};
