/*
 * Holds one page title per language, nested one level deeper under `manageWifiZidarudu`.
 */
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    manageWifiZidarudu: {
      manageNetworkTitle: "Manage network",
    },
  },
  es: {
    manageWifiZidarudu: {
      manageNetworkTitle: "Administrar red",
    },
  },
} satisfies LabelSet<"manageWifiLabels">;
