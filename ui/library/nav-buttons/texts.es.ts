import type { en } from "./texts.en";

export const es: typeof en = { navButtons: { back: "Volver", close: "cerrar" } };
