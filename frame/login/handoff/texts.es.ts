import type { en } from "./texts.en";

export const es: typeof en = {
  handOff: {
    loading: "Buscando tu proveedor",
    errorTitle: "Tu servicio es de otro proveedor",
    errorText: "En este momento no podemos mostrarte dónde encontrar tu cuenta.",
    retry: "Intentar de nuevo",
    signOut: "Cerrar sesión",
  },
};
