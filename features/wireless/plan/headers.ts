/*
 * Builds the header options for the two screens of the plan stack, which share one look and differ
 * in title, back label and reported destination. The exported builders are functions, so each
 * title is translated when the options are asked for and not when the module loads.
 */
import { LinkPosition } from "@quarvel/core/analytics";
import { translate } from "@quarvel/core/tab-titles";
import type { HeaderBackButtonOptions, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";

/**
 * `back` is spread first, so a caller can add options such as labelVisible but can't replace the
 * click data. `backTo` goes only into that data and starts no navigation here.
 */
const planHeader = (title: string, backTo: string, back?: HeaderBackButtonOptions): HeaderOptions => ({
  title,
  headerShown: true,
  headerTransparent: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: {
    ...back,
    linkClickData: {
      linkName: "Back_Arrow",
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl: backTo,
      optionalData: {},
    },
  },
  headerButtonsOptions: { hideAllButtons: true },
});

export const devicePlanOverviewOptionsBuilder = () =>
  planHeader(translate("headerTitles.PlanOverview"), "/myquarvelapp/virtual/services/wireless/devicedetails");

export const devicePlanDetailsOptionsBuilder = () =>
  planHeader(translate("headerTitles.PlanDetails"), "/myquarvelapp/virtual/services/wireless/planoverview", {
    labelVisible: false,
  });
