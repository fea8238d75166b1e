/*
 * Offers protection plans, handing over the id of the one the line has.
 */
import type { Card } from "../../frame/pages";
import { protectionData } from "../shop/addOnsPage";
import { lineOf } from "../wireless/lines";

/**
 * Without a line in the call, no current plan is passed.
 */
const card: Card = (call) => ({
  data: protectionData(call, call.line && lineOf(call, call.line.ctn).protection?.id),
});

export default card;
