/*
 * Builds the breakdown page's test IDs under one shared scope. Several texts carry whatChanged,
 * and the cards repeat, so one ID can match more than one element.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

const id = (name: string) => getGeneratedTestID(name, "bill_breakdown");

export const billBreakdownTestIds = {
  headerCard: id("header_card"),
  billBreakdownModal: id("bill_breakdown"),
  whatChanged: id("what_changed"),
  customerName: id("customer_name"),
  ctn: id("ctn"),
  billDetailsBreakdownHeaderText: id("bill_details_breakdown_header_text"),
  billDetailsBreakdownHeaderFeeText: id("bill_details_breakdown_header_fee_text"),
};
