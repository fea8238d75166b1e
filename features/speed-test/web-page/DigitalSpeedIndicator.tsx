/*
 * Shows a download and an upload speed side by side in one card, split by a thin line. The support
 * labels from the store name the two halves, with the app's own texts behind them. The test page
 * uses it for figures that change during a run, and the results page for the final ones.
 */
import { useAppSelector } from "@quarvel/core/store";
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import { text } from "@quarvel/features/speed-test/texts";
import { selectSupportSpeedTestLabelsData } from "@quarvel/features/support/state";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderWidth, getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { Speeds } from "./names";
import { getFormattedSpeed, getSpeedQuantity } from "./run";

export function DigitalSpeedIndicator({ download, upload }: Speeds) {
  const styles = useStyles();
  // The labels may not be there yet, and one of them may be empty; in both cases the fallback
  // below supplies the heading.
  const labels = useAppSelector(selectSupportSpeedTestLabelsData);
  return (
    <View testID="digitalSpeedIndicator">
      <CommonCardContainer customContainerStyle={styles.card}>
        <SimpleIndicator header={labels?.downloadSpeedLabel || text("speedTest.download")} speed={download} />
        <View style={styles.line} />
        <SimpleIndicator header={labels?.uploadSpeedLabel || text("speedTest.upload")} speed={upload} />
      </CommonCardContainer>
    </View>
  );
}

function SimpleIndicator({ header, speed }: { header: string; speed?: number }) {
  const styles = useStyles();
  const unit = getSpeedQuantity(speed);
  // Zero and undefined both give a dash, so a speed that has not been measured never reads as a
  // real 0.
  const figure = speed ? String(getFormattedSpeed(speed)) : "—";
  // The half is read as one phrase. Without a speed only the heading is spoken, which leaves out
  // the dash and its unit. The cap on font scaling helps two large figures fit next to each other.
  return (
    <View
      accessible
      role="group"
      aria-label={speed ? `${header} ${figure} ${unit}` : header}
      style={styles.indicator}
    >
      <Text styleName="bodySmMedium" text={header} maxFontSizeMultiplier={1.5} />
      <Text
        styleName="heading2XlMedium"
        text={figure}
        maxFontSizeMultiplier={1.5}
        customStyle={styles.figure}
      />
      <Text styleName="bodySmRegular" text={unit} customStyle={styles.unit} />
    </View>
  );
}

/**
 * Digits of equal width keep the figure from jittering sideways while it changes.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { flexDirection: "row", marginHorizontal: 0, marginBottom: 0 },
  line: { width: BorderWidth.md, backgroundColor: colors.uiContainersStroke },
  indicator: { flex: 1, alignItems: "center" },
  figure: { color: colors.textHeading, fontVariant: ["tabular-nums"] },
  unit: { color: colors.textBodySubtle },
}));
