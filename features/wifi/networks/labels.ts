import { useAppSelector } from "@quarvel/core/store";
import { type SupportLabels, selectManageWifiLabelsData } from "@quarvel/features/support/state";

type WifiLabels = NonNullable<SupportLabels["manageWifiLabels"]>;
export type ManageWifiLabels = NonNullable<WifiLabels["manageWifiZidarudu"]>;

export const useWifiLabels = (): WifiLabels => useAppSelector(selectManageWifiLabelsData) ?? {};

export const useManageWifiLabels = (): ManageWifiLabels => useWifiLabels().manageWifiZidarudu ?? {};

export const getWifiLabel = (frequency: string, template: string | undefined) =>
  template?.replace("[[frequency]]", () => frequency) || undefined;
