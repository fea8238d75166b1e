/*
 * Joins the refresh labels in the store with this feature's own texts under
 * "lineControls.refresh".
 */
import { labelsOver } from "@quarvel/core/i18n";
import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { type SupportLabels, selectWirelessRefreshLabels } from "@quarvel/features/support/state";
import { text } from "../texts";

const over = (labels: SupportLabels["wirelessRefreshLabels"]) =>
  labelsOver(text, "lineControls.refresh", labels);

/**
 * For components, which render again when the labels change.
 */
export const useRefreshWords = () => over(useAppSelector(selectWirelessRefreshLabels));
/**
 * Reads the store at the moment of the call, for code outside a component.
 */
export const getRefreshWords = () => over(getAppSelector(selectWirelessRefreshLabels));
