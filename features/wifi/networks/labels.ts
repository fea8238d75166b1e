/*
 * Gives the Wi-Fi pages their labels, made from the texts that importing ./texts registers and
 * those held in the store.
 */
import { translate, wordsOver } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import { type SupportLabels, selectManageWifiLabelsData } from "@quarvel/features/support/state";
import { createSelector } from "@reduxjs/toolkit";
import "./texts";

type WifiLabels = NonNullable<SupportLabels["manageWifiLabels"]>;
export type ManageWifiLabels = NonNullable<WifiLabels["manageWifiZidarudu"]>;

const selectWifiLabels = createSelector(selectManageWifiLabelsData, (sent) =>
  wordsOver(translate<WifiLabels>("wifiNetworks.labels"), sent),
);

export const useWifiLabels = (): WifiLabels => useAppSelector(selectWifiLabels);

export const useManageWifiLabels = (): ManageWifiLabels => useWifiLabels().manageWifiZidarudu ?? {};

/**
 * The replacement is a function so that a $ in the frequency stays literal. "[[frequency]]
 * network" with "5GHz" gives "5GHz network"; a missing or empty template gives undefined.
 */
export const getWifiLabel = (frequency: string, template: string | undefined) =>
  template?.replace("[[frequency]]", () => frequency) || undefined;
