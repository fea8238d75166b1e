import type { en } from "./texts.en";

export const es: typeof en = { tabs: { showAll: "Mostrar todo", choose: "Elige uno" } };
