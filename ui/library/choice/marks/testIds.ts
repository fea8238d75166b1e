import { setTestID } from "@quarvel/core/utils/pure";

export const radioButtonTestIds = {
  rootContainer: setTestID("rootContainer", "radioButton"),
  outerCircle: setTestID("outerCircle", "radioButton"),
};

export const checkboxRootContainerTestId = setTestID("checkboxRootContainer", "Checkbox");
export const checkboxTouchableTestId = setTestID("checkboxTouchable", "Checkbox");
/** The empty frame of a box that is not ticked. */
export const checkboxIconFrameOnlyTestId = setTestID("checkboxIconFrame", "Checkbox");
