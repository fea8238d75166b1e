/*
 * Shows the score through ScoreSummary and, on a press, opens the MSDB_SCORE screen with the line
 * number of the same score data.
 */
import { MsdbStackScreenName } from "@quarvel/features/security/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScoreData } from "../cardData";
import { ScoreSummary } from "./ScoreSummary";

const MsdbDetailsScoreCard = (score: ScoreData) => (
  <ScoreSummary
    {...score}
    onPress={() => rootNavigation.navigate(MsdbStackScreenName.MSDB_SCORE, { lineNumber: score.lineNumber })}
  />
);
export default MsdbDetailsScoreCard;
