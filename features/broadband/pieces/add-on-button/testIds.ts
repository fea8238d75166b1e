/*
 * Makes the test ids of the add-on button's parts through one helper, so that they share the same
 * second argument.
 */
import { setTestID } from "@quarvel/core/utils/pure";

const ofButton = (element: string) => setTestID(element, "broadbandAddonButton");

export const broadbandAddonButtonParentContainerTestId = ofButton("parentContainer");
export const broadbandAddonButtonSelectableContainerTestId = ofButton("selectableContainer");
export const broadbandAddonButtonNonSelectableContainerTestId = ofButton("nonSelectableContainer");
