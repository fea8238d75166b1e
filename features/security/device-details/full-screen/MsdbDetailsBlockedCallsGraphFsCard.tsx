/*
 * Draws the blocked calls with a pie of 140, within the page's "calls" tab.
 */
import { BlockedCalls } from "../calls/BlockedCalls";
import type { BlockedCallsData } from "../cardData";
import { InTab } from "./InTab";

const MsdbDetailsBlockedCallsGraphFsCard = (calls: BlockedCallsData) => (
  <InTab id="calls">
    <BlockedCalls {...calls} pieSize={140} />
  </InTab>
);
export default MsdbDetailsBlockedCallsGraphFsCard;
