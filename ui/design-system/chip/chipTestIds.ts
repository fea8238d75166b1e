/*
 * Makes the test ids once, as the module loads, so all chips on a screen share them.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const chipImageTestId = getGeneratedTestID("chip", "icon");
export const chipLabelTestId = getGeneratedTestID("chip", "label");
export const chipDismissButtonTestId = getGeneratedTestID("chip", "dismiss-button");
