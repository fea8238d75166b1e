import { TIME_ZONES } from "../household/timeZones";
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    timezone: TIME_ZONES.en,
  },
  es: {
    timezone: TIME_ZONES.es,
  },
} satisfies LabelSet<"commonLabels">;
