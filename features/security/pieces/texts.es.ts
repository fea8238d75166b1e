/*
 * Spanish words of the same notice; `typeof en` makes a missing key a type error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  securityDashboard: {
    noPhones: {
      title: "No hay teléfonos que proteger",
      text: "Aquí verías los teléfonos de tus cuentas móviles.",
      back: "Volver",
    },
  },
};
