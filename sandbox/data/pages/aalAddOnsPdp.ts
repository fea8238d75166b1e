/*
 * Exports the page that classicAddOnsPage builds for one card name and DSAAL.
 */
import { AddOnCardNames } from "@quarvel/features/buying/names";
import { classicAddOnsPage } from "../shop/addOnsPages";

export default classicAddOnsPage(AddOnCardNames.ADD_ONS_ALL_FLOW_DEVICE_CARD, "DSAAL");
