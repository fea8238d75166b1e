/*
 * Shows one past test in the history list: when and where it ran, its two speeds, and a link if it
 * was a network run. The row is a radio button that reports its test's id; the selection and what
 * the link opens belong to the parent. The parent also decides on year and hideBorder, because
 * they depend on the row above, which a row can't see.
 */
import { NO_FIGURE } from "@quarvel/features/speed-test/names";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { memo } from "react";
import { Pressable, View } from "react-native";
import { dateText, figuresText, type PastTest, timeText, withUnit } from "./history";
import { text } from "./texts";

interface HistoryRowProps {
  test: PastTest;
  /** Written above the row, in place of its border. */
  year?: number;
  hideBorder: boolean;
  isSelected: boolean;
  networkRunLabel: string;
  /**
   * Takes the id, so that one function can serve all rows and memo can skip those that haven't
   * changed.
   */
  onSelect: (id: string) => void;
  onNetworkRunPress: () => void;
}

export const HistoryRow = memo(
  ({ test, year, hideBorder, isSelected, networkRunLabel, onSelect, onNetworkRunPress }: HistoryRowProps) => {
    const styles = useStyles();
    // With large text the words and the figures stand below each other instead of sharing the
    // width.
    const isStacked = useIsTextLarge();
    const when = `${dateText(test.at)}, ${timeText(test.at)}`;
    // Missing or empty parts fall out before the join, so no dot is left hanging: a test with a
    // device name and nothing else reads as the name alone.
    const where = [
      test.deviceName,
      test.accessPoint,
      test.latency && text("speedHistory.ping", { ms: test.latency }),
    ]
      .filter(Boolean)
      .join(" · ");
    // The network run link stands beside the radio button and not inside it, so pressing it
    // doesn't select the test, and a screen reader meets two separate controls.
    return (
      <>
        {year !== undefined && <YearSeparator year={String(year)} />}
        <View style={[styles.place, isSelected && styles.selected]}>
          {!hideBorder && <View style={styles.line} />}
          <ChoicePressable
            kind="radio"
            isOn={isSelected}
            accessibilityLabel={`${when}, ${where}. ${figuresText(test)}`}
            onPress={() => onSelect(test.id)}
            style={[styles.test, !isStacked && styles.row]}
          >
            <View style={!isStacked && styles.words}>
              <Text styleName="bodyBaseMedium" text={when} customStyle={styles.strong} />
              <Text styleName="bodySmRegular" text={where} customStyle={styles.quiet} />
            </View>
            <View style={!isStacked && styles.figures}>
              <Figure
                Arrow={MyQuarvelIcons.ArrowDown}
                colorKey="iconLink"
                mbps={test.downloadSpeedFormatted}
              />
              <Figure
                Arrow={MyQuarvelIcons.ArrowUp}
                colorKey="iconSuccess"
                mbps={test.uploadSpeedFormatted}
              />
            </View>
          </ChoicePressable>
          {test.isNetworkRun && (
            <Pressable
              role="button"
              onPress={onNetworkRunPress}
              hitSlop={Space.xs}
              style={[styles.row, styles.networkRun]}
            >
              <Text styleName="bodySmMedium" text={networkRunLabel} customStyle={styles.link} />
              <MyQuarvelIcons.InformationCircle size={IconSize._SM} colorKey="iconLink" />
            </Pressable>
          )}
        </View>
      </>
    );
  },
);

interface FigureProps {
  Arrow: typeof MyQuarvelIcons.ArrowDown;
  colorKey: "iconLink" | "iconSuccess";
  mbps: string | undefined;
}

/**
 * An undefined or empty speed shows NO_FIGURE, without a unit.
 */
function Figure({ Arrow, colorKey, mbps }: FigureProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Arrow size={IconSize._SM} colorKey={colorKey} />
      <Text styleName="bodySmMedium" text={mbps ? withUnit(mbps) : NO_FIGURE} customStyle={styles.strong} />
    </View>
  );
}

/**
 * The two lines share equally the width that the year leaves (flex: 1 from words), which keeps it
 * in the middle.
 */
function YearSeparator({ year }: { year: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.row, styles.place]}>
      <View style={[styles.line, styles.words]} />
      <Text styleName="legalMedium" role="heading" text={year} customStyle={styles.quiet} />
      <View style={[styles.line, styles.words]} />
    </View>
  );
}

/**
 * The negative top margin of networkRun draws the link up into the padding below the test; it has
 * to follow if that padding changes.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { paddingHorizontal: Space.lg },
  selected: { backgroundColor: colors.uiListBackplateActive },
  line: { height: BorderWidth.md, backgroundColor: colors.uiContainersStroke },
  test: { paddingVertical: Space.sm },
  row: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  words: { flex: 1 },
  figures: { minWidth: Space._7Xl, gap: Space._3Xs },
  strong: { color: colors.textHeading, fontVariant: ["tabular-nums"] },
  quiet: { color: colors.textBodySubtle },
  link: { color: colors.textLink },
  networkRun: { alignSelf: "flex-start", marginTop: -Space.xs, paddingBottom: Space.sm },
}));
