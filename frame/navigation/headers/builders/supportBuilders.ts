import { featureFlagsManager } from "@quarvel/core/flags";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { ApptInfoHeaderBackground, DetailPageHeaderBackground } from "./headerBackgrounds";

export const scheduleApptHeaderOptions = (): HeaderOptions => ({
  headerShown: true,
  headerRightShown: false,
  headerBackTitleVisible: false,
  headerBackButtonOptions: { labelVisible: false },
});

export const apptInfoHeaderOptions = (): HeaderOptions => ({
  ...scheduleApptHeaderOptions(),
  ...(featureFlagsManager.getFeatureFlag("SVC_SUPPORT_SHOW_TECH_APPOINTMENT_REDESIGN") && {
    title: "",
    headerBackground: ApptInfoHeaderBackground,
  }),
});

export const caseDetailsHeaderOptions = (): HeaderOptions => ({ ...scheduleApptHeaderOptions(), title: "" });

export const caseListHeaderOptions = caseDetailsHeaderOptions;

export const detailPageOptionsBuilder = (): HeaderOptions => ({
  title: "",
  headerShown: true,
  headerBackButtonShown: true,
  headerRightShown: false,
  headerBackground: DetailPageHeaderBackground,
});
