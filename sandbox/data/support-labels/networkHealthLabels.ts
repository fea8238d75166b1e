/*
 * Holds the title of the network health page in English and Spanish.
 */
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    networkHealthPageTitle: "Network health",
  },
  es: {
    networkHealthPageTitle: "Estado de la red",
  },
} satisfies LabelSet<"networkHealthLabels">;
