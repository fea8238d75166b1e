/*
 * Lays out the page of the score: a band with a large gauge and two texts, then a row for each
 * part of the score, then the opt-in item if it has a title. PartMark gives a row its icon, and
 * the icon its spoken label. A missing score is shown as 0 here, whereas ScoreSummary draws
 * nothing in that case.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { Band } from "../band/Band";
import type { ScoreData, ScorePart } from "../cardData";
import { text } from "../texts";
import { MsdbDetailsScoreOptOutItem } from "./MsdbDetailsScoreOptOutItem";
import { ScoreGauge } from "./ScoreGauge";

/** The score's own page: how it stands, and what adds to it. */
export default function MsdbScoreCard({ title, subtitle, score = 0, parts = [], optInCta }: ScoreData) {
  // Rows are keyed by part.type, so two parts of the same type in one list would clash.
  const styles = useStyles();
  return (
    <>
      <Band title={text("phoneProtection.scorePage")}>
        <View style={styles.gauge}>
          <ScoreGauge isInverse score={score} size={180} />
          <Text styleName="headingLgMedium" text={title} customStyle={styles.onBand} />
          <Text styleName="bodyBaseRegular" text={subtitle} customStyle={styles.onBand} />
        </View>
      </Band>
      <View style={styles.parts}>
        <Rows>
          {parts.map((part) => (
            <Row
              key={part.type}
              title={part.title}
              description={part.description}
              trailing={<PartMark part={part} />}
            />
          ))}
        </Rows>
        {!!optInCta?.title && <MsdbDetailsScoreOptOutItem optInCta={optInCta} />}
      </View>
    </>
  );
}

/**
 * A part counts as open unless isDone is truthy. The wrapping View is one accessible image with a
 * label, so the state isn't told by colour and shape alone.
 */
function PartMark({ part: { isDone } }: { part: ScorePart }) {
  const Icon = isDone ? MyQuarvelIcons.CheckCircleFilled : MyQuarvelIcons.ExclamationCircle;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={text(isDone ? "phoneProtection.done" : "phoneProtection.open")}
    >
      <Icon size={IconSize._MD} colorKey={isDone ? "iconSuccess" : "iconWarning"} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  gauge: { alignItems: "center", gap: Space.sm, padding: Space.lg },
  onBand: { color: colors.fixedGraysWhite, textAlign: "center" },
  parts: { gap: Space.sm, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
}));
