/*
 * Exports the classic add-ons page, given the device card and "DSUP".
 */
import { AddOnCardNames } from "@quarvel/features/buying/names";
import { classicAddOnsPage } from "../shop/addOnsPages";

export default classicAddOnsPage(AddOnCardNames.ADD_ONS_DEVICE_CARD, "DSUP");
