/*
 * Shows the score's summary within the page's "phone" tab.
 */
import type { ScoreData } from "../cardData";
import { ScoreSummary } from "../score/ScoreSummary";
import { InTab } from "./InTab";

const MsdbDetailsScoreFsCard = (score: ScoreData) => (
  <InTab id="phone">
    <ScoreSummary {...score} />
  </InTab>
);
export default MsdbDetailsScoreFsCard;
