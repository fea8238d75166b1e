import type { en } from "./texts.en";

export const es: typeof en = {
  handOff: {
    loading: "Buscando tu proveedor",
    title: "Tu servicio es de otro proveedor",
    text: "Tu proveedor tiene su propia app o su propio sitio. Consulta allí tu factura y tu plan.",
    errorText: "En este momento no podemos mostrarte dónde encontrar tu cuenta.",
    retry: "Intentar de nuevo",
    signOut: "Cerrar sesión",
  },
};
