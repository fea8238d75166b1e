/*
 * Puts the texts and the gauge of a score into a card that can be pressed, with the opt-in item
 * below. The item sits outside the PressableSurface, so a press on it follows its own link and
 * doesn't call onPress.
 */
import { CardContainer } from "@quarvel/ui/design-system/card";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { ScoreData } from "../cardData";
import { MsdbDetailsScoreOptOutItem } from "./MsdbDetailsScoreOptOutItem";
import { ScoreGauge } from "./ScoreGauge";

/** The phone's score in a card, over what would better it. */
export function ScoreSummary({
  title,
  subtitle,
  score,
  optInCta,
  onPress,
}: ScoreData & { onPress?: () => void }) {
  const styles = useStyles();
  // Tests for undefined and not for a falsy value, because 0 is a real score and has to be shown.
  // The hook above must stay before this return, so that it runs on every render.
  if (score === undefined) return null;
  return (
    <View style={styles.place}>
      <CardContainer>
        <PressableSurface onPress={onPress} style={(pressed) => [styles.row, pressed && styles.pressed]}>
          <View style={styles.words}>
            <Text styleName="headingSmMedium" text={title} customStyle={styles.title} />
            <Text styleName="bodySmRegular" text={subtitle} customStyle={styles.subtitle} />
          </View>
          <ScoreGauge score={score} />
        </PressableSurface>
        {!!optInCta?.title && (
          <View style={styles.foot}>
            <MsdbDetailsScoreOptOutItem optInCta={optInCta} />
          </View>
        )}
      </CardContainer>
    </View>
  );
}

/**
 * Half of Space.sm above and below makes a full Space.sm between two such cards, since margins in
 * React Native add up.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { marginHorizontal: Space.lg, marginVertical: Space.sm / 2 },
  row: { flexDirection: "row", alignItems: "center", gap: Space.md, padding: Space.md },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  subtitle: { color: colors.textBodySubtle },
  foot: { marginHorizontal: Space.md },
}));
