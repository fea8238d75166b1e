/*
 * Draws the repair steps as a vertical timeline, with an icon beside each step and dots running
 * down towards the next. How many dots fit depends on the height of the step's words, which is
 * known only after layout. Step therefore measures its words in `onLayout`, stores the height and
 * renders again, and OutageDots turns that height into a number of dots. The last step has none.
 */
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { View } from "react-native";
import type { OutageStep } from "../outage";

const DOT_SIZE = 4;
/**
 * The rail's gap and the count in OutageDots both use this value; if they differed, the dots would
 * end too early or run past the words.
 */
const DOT_SPACING = 6;

/** How far the repair has come. */
export function OutageSteps({ steps = [] }: { steps?: OutageStep[] }) {
  // The title serves as the key, so titles have to differ within one outage.
  return (
    <View>
      {steps.map((step, index) => (
        <Step key={step.title} {...step} isLast={index === steps.length - 1} />
      ))}
    </View>
  );
}

/**
 * The bottom padding of `spaced` belongs to the measured view, so the dots also span the distance
 * to the next step.
 */
function Step({ title, description, isDone, isLast }: OutageStep & { isLast: boolean }) {
  const styles = useStyles();
  const [height, setHeight] = useState(0);
  const Icon = isDone ? MyQuarvelIcons.CheckCircleFilled : MyQuarvelIcons.Clock;
  return (
    <View accessible style={styles.step}>
      <View style={styles.rail}>
        <Icon size={IconSize._MD} colorKey={isDone ? "iconSuccess" : "iconNeutral"} />
        {!isLast && (
          <OutageDots iconSize={IconSize._MD} dotSpacing={DOT_SPACING} dotContainerHeight={height} />
        )}
      </View>
      <View
        style={[styles.words, !isLast && styles.spaced]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <Words styleName="headingXsMedium" text={title} />
        <Words styleName="bodySmRegular" color="textBodySubtle" text={description} />
      </View>
    </View>
  );
}

function OutageDots({
  iconSize,
  dotSpacing,
  dotContainerHeight,
}: Record<"iconSize" | "dotSpacing" | "dotContainerHeight", number>) {
  const styles = useStyles();
  // Each dot takes its size and one gap, 4 + 6 = 10. With an icon of, say, 24 and words 80 high,
  // floor(56 / 10) gives 5 dots. Before the first layout the height is 0 and the length negative,
  // which Array.from treats as 0.
  const length = Math.floor((dotContainerHeight - iconSize) / (dotSpacing + DOT_SIZE));
  return Array.from({ length }, (_, index) => <View key={`dot_${index}`} style={styles.dot} />);
}

const useStyles = getStylesWithColorsHook((colors) => ({
  step: { flexDirection: "row", alignItems: "flex-start", gap: Space.sm },
  rail: { alignItems: "center", gap: DOT_SPACING },
  words: { flex: 1, gap: Space._3Xs },
  spaced: { paddingBottom: Space.lg },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.grays300,
  },
}));
