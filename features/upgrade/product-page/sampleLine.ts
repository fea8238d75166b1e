import type { SelectedDeviceParams } from "@quarvel/features/upgrade/state";

/** As the choice of a line hands it over. */
export const noorsLine: SelectedDeviceParams = {
  ban: "004433208",
  subscriberNumber: "5550100131",
  nickName: "Noor",
  skuId: "6411B",
  make: "Lumo",
};
