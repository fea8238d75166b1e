import type { en } from "./texts.en";

export const es: typeof en = {
  quantity: { line: "línea", lines: "líneas", fewer: "Una línea menos", more: "Una línea más" },
};
