import { PAUSE_DURATIONS } from "../household/pauseDurations";
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    pauseDurationOptions: PAUSE_DURATIONS.en,
    pleaseTryAgainLater: "Please try again later.",
  },
  es: {
    pauseDurationOptions: PAUSE_DURATIONS.es,
    pleaseTryAgainLater: "Inténtalo de nuevo más tarde.",
  },
} satisfies LabelSet<"profileDevicesLabels">;
