/*
 * Hands seven part names and the widget's name to `createIdsMap`, once, at import.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const InternetDeviceUsageWidgetTestId = createIdsMap(
  [
    "roundCardId",
    "container",
    "deviceList",
    "emptyStateContainer",
    "waitClock",
    "emptyStateTitle",
    "emptyStateDescription",
  ],
  "InternetDeviceUsageWidget",
);
