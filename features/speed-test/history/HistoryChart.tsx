/*
 * Draws past speed tests as a horizontally scrolling chart, with a circle for download and a
 * square for upload in each column. One column width and one top of the scale are worked out for
 * all columns, so that their points can be compared. The tests must come newest first, as the
 * inverted list puts index 0 at the right. With onSelect the columns are radio buttons and a
 * readout follows the selection, which the parent holds as selectedId; without it they are plain
 * images.
 */
import { useOwnWidth } from "@quarvel/core/utils/hooks";
import { text as speedText } from "@quarvel/features/speed-test/texts";
import { useWindowSize } from "@quarvel/platform/appearance";
import { leaveWheelToPage } from "@quarvel/platform/lists";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { memo, useEffect, useRef } from "react";
import { FlatList, View } from "react-native";
import Svg, { Circle, Line, Rect } from "react-native-svg";
import { dateText, figuresText, type PastTest, speedsOf, timeText } from "./history";
import { text } from "./texts";

const CHART_HEIGHT = 144;
const POINT_WIDTH = 48;
const OUTER_RING_RADIUS = 10;
const OUTER_RING_STROKE_WIDTH = 2;
const INNER_RING_RADIUS = 6;
/**
 * Room for the ring above and below: 10 + 2 = 12, so a selected point at either end of the scale
 * isn't cut off by the Svg.
 */
const INSET = OUTER_RING_RADIUS + OUTER_RING_STROKE_WIDTH;
const SCALE_STEP_MBPS = 50;
/** Columns that stand closer together show every second date: they would run into each other. */
const DATE_WIDTH = 44;

/**
 * 48 stays 48 on a screen 390 wide and becomes 96 at 780.
 */
const getAdjustedWidth = (screenWidth: number, width: number) => width * (screenWidth / 390);

const summaryOf = (test: PastTest) => `${dateText(test.at)}, ${timeText(test.at)}: ${figuresText(test)}`;

interface HistoryChartProps {
  tests: PastTest[];
  selectedId?: string;
  /** Without it the chart is a card's, and only to be looked at. */
  onSelect?: (id: string) => void;
}

/** A column for each test, the newest at the right. Only those in sight are drawn. */
export function HistoryChart({ tests, selectedId, onSelect }: HistoryChartProps) {
  const styles = useStyles();
  const list = useRef<FlatList<PastTest>>(null);
  const { view: place, width: placeWidth, onLayout } = useOwnWidth();
  const leastWidth = getAdjustedWidth(useWindowSize().width, POINT_WIDTH);
  // Where not all have room, those in sight are whole.
  const fitting = Math.floor(placeWidth / leastWidth);
  // In a place 340 wide with a least width of 48, 7 columns fit; 10 tests then get 340 / 7, about
  // 48.6 each, so no column is cut. With 7 tests or fewer, or while the place has no width yet,
  // the least width stands.
  const width = fitting > 0 && tests.length > fitting ? placeWidth / fitting : leastWidth;
  // Columns that all fit are spread out by space-around: 3 tests in 340 stand about 113 apart
  // although each is still 48 wide. This distance, not the width, decides whether every date has
  // room.
  const distance = Math.max(width, placeWidth / tests.length);
  // A missing speed counts as 0. The floor of 1 keeps topMbps at 50 or more even if nothing was
  // measured, since yOf divides by it.
  const fastest = Math.max(
    1,
    ...tests.flatMap((test) => Object.values(speedsOf(test)).map((mbps = 0) => mbps)),
  );
  // Rounds up to a multiple of 50: 312.4 gives 350, and 300 stays 300.
  const topMbps = Math.ceil(fastest / SCALE_STEP_MBPS) * SCALE_STEP_MBPS;
  // -1 when nothing is selected or the selected test isn't among these; selected is then undefined
  // and the readout shows its hint.
  const index = tests.findIndex(({ id }) => id === selectedId);
  const selected = tests[index];

  // Brings a selection made outside the chart, such as in the rows, into view by centring its
  // column. getItemLayout gives the positions of columns not yet drawn, so it has to use the same
  // width as they do.
  useEffect(() => {
    if (index >= 0) list.current?.scrollToIndex({ index, viewPosition: 0.5 });
  }, [index]);

  return (
    <View ref={leaveWheelToPage} style={styles.chart}>
      <View style={styles.legend}>
        <View style={styles.entry}>
          <View style={[styles.mark, styles.downloadMark]} />
          <Text styleName="bodyXsRegular" text={speedText("speedTest.download")} />
        </View>
        <View style={styles.entry}>
          <View style={[styles.mark, styles.uploadMark]} />
          <Text styleName="bodyXsRegular" text={speedText("speedTest.upload")} />
        </View>
        <Text
          styleName="bodyXsRegular"
          text={text("speedHistory.scale", { mbps: topMbps })}
          customStyle={styles.scale}
        />
      </View>
      <View ref={place} onLayout={onLayout}>
        <FlatList
          ref={list}
          horizontal
          inverted
          role={onSelect ? "radiogroup" : "group"}
          tabIndex={onSelect ? undefined : 0}
          aria-label={text("speedHistory.title")}
          showsHorizontalScrollIndicator={false}
          data={tests}
          keyExtractor={({ id }) => id}
          getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
          windowSize={5}
          style={styles.plot}
          contentContainerStyle={styles.columns}
          renderItem={({ item, index }) => (
            <Column
              test={item}
              isSelected={item.id === selectedId}
              hasDate={distance >= DATE_WIDTH || index % 2 === 0}
              {...{ width, topMbps, onSelect }}
            />
          )}
        />
      </View>
      {onSelect && (
        <View aria-live="polite" style={styles.readout}>
          <Text
            styleName="bodySmMedium"
            text={selected && `${dateText(selected.at)}, ${timeText(selected.at)}`}
            customStyle={styles.centred}
          />
          <Text
            styleName="bodySmRegular"
            text={selected ? figuresText(selected) : text("speedHistory.hint")}
            customStyle={styles.centred}
          />
        </View>
      )}
    </View>
  );
}

interface ColumnProps extends Pick<HistoryChartProps, "onSelect"> {
  test: PastTest;
  width: number;
  topMbps: number;
  isSelected: boolean;
  hasDate: boolean;
}

/**
 * memo lets a new selection redraw just the columns whose isSelected changes, as long as test and
 * onSelect stay the same.
 */
const Column = memo(({ test, width, topMbps, isSelected, hasDate, onSelect }: ColumnProps) => {
  const styles = useStyles();
  // The legend's marks use iconLink and iconSuccess too, so these have to change together.
  const [guide, downloadColor, uploadColor] = useColors("uiContainersStroke", "iconLink", "iconSuccess");
  const { download, upload } = speedsOf(test);
  const x = width / 2;
  // y grows downward: 0 lies at 144 - 12 = 132 and the top of the scale at 12. With a top of 350,
  // a speed of 175 lands at 132 - 60 = 72.
  const yOf = (mbps: number) => CHART_HEIGHT - INSET - (mbps / topMbps) * (CHART_HEIGHT - 2 * INSET);
  // Side by side, since on fiber the two speeds are alike.
  const [downloadX, uploadX] = [x - INNER_RING_RADIUS - 1, x + 3];
  // 10, so the square spans x + 3 to x + 13 while the circle spans x - 13 to x - 1, and they can't
  // overlap.
  const side = 2 * (INNER_RING_RADIUS - 1);
  const points = (
    <>
      <Svg width={width} height={CHART_HEIGHT}>
        <Line x1={x} x2={x} y1={INSET} y2={CHART_HEIGHT - INSET} stroke={guide} />
        {download !== undefined && (
          <Circle cx={downloadX} cy={yOf(download)} r={INNER_RING_RADIUS} fill={downloadColor} />
        )}
        {upload !== undefined && (
          <Rect x={uploadX} y={yOf(upload) - side / 2} width={side} height={side} fill={uploadColor} />
        )}
        {isSelected && download !== undefined && (
          <Circle
            cx={downloadX}
            cy={yOf(download)}
            r={OUTER_RING_RADIUS}
            fill="none"
            stroke={downloadColor}
            strokeWidth={OUTER_RING_STROKE_WIDTH}
          />
        )}
      </Svg>
      <Text
        styleName="bodyXsRegular"
        maxFontSizeMultiplier={1}
        text={dateText(test.at)}
        customStyle={[styles.date, { width: 2 * width }, !hasDate && styles.hidden]}
      />
    </>
  );
  if (!onSelect)
    return (
      <View accessible role="img" aria-label={summaryOf(test)} style={[styles.column, { width }]}>
        {points}
      </View>
    );
  return (
    <ChoicePressable
      kind="radio"
      isOn={isSelected}
      accessibilityLabel={summaryOf(test)}
      onPress={() => onSelect(test.id)}
      style={[styles.column, { width }, isSelected && styles.selected]}
    >
      {points}
    </ChoicePressable>
  );
});

/**
 * Left-out dates are hidden by opacity and not removed, so that they keep their height and all
 * columns stay equally high.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  chart: { gap: Space.xs },
  legend: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Space.md },
  entry: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  mark: { width: Space.xs, height: Space.xs },
  downloadMark: { borderRadius: BorderRadius.full, backgroundColor: colors.iconLink },
  uploadMark: { backgroundColor: colors.iconSuccess },
  scale: { marginLeft: "auto", color: colors.textBodySubtle },
  plot: { flexGrow: 0, borderTopWidth: BorderWidth.md, borderColor: colors.uiContainersStroke },
  columns: { flexGrow: 1, justifyContent: "space-around" },
  column: { paddingBottom: Space._2Xs, borderRadius: BorderRadius._8 },
  selected: { backgroundColor: colors.uiListBackplateActive },
  readout: {
    minHeight: Space._4Xl,
    justifyContent: "center",
    padding: Space.xs,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiRibbonBackgroundGray,
  },
  centred: { textAlign: "center" },
  // A date may reach over the places of those that are left out beside it.
  date: { alignSelf: "center", textAlign: "center" },
  hidden: { opacity: 0 },
}));
