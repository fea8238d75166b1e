/*
 * Makes the test ids for the prompt's call and cancel buttons.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const callCareCallButton = getGeneratedTestID("call", "button", "CallCareModal");
export const callCareCancelButton = getGeneratedTestID("cancel", "button", "CallCareModal");
