/*
 * Spanish words of the welcome page. The type taken from the English object makes the compiler
 * refuse a missing or surplus key, but it does not compare placeholders: {days} has to be kept by
 * hand in daysLeft.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  welcome: {
    welcomeQuarvel: "Te damos la bienvenida a myQuarvel",
    welcomeQuarvelSubText: "Teléfonos, internet en casa y facturas en un solo lugar",
    signIn: "Iniciar sesión",
    search: "Buscar",
    join: {
      title: "Reúne todo tu mundo",
      subtitle: "Prueba nuestra red en tu propio teléfono con una eSIM.",
      link: "Visita la tienda",
      start: "Comienza tu prueba",
    },
    enrolled: {
      title: "Tu prueba de Quarvel",
      goOn: "Continúa donde lo dejaste.",
      daysLeft: "Quedan {days} días",
      lastDay: "Queda menos de un día",
      over: "Tu prueba ha terminado.",
      link: "Ver tu prueba",
      registered: "Ya te registraste. Falta instalar la eSIM.",
      install: "Instalarla",
    },
  },
};
