import type { en } from "./texts.en";

export const es: typeof en = { pinCode: { code: "Código de {count} caracteres" } };
