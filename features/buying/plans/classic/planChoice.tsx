/*
 * Draws the classic page's plan buttons and the list of what a plan gives. PlansBoxes keeps no
 * choice of its own: it marks the box whose index equals selected and reports a press by index
 * through onSelected, so the parent has to feed the new index back. PlanBoxSelections only draws
 * the features it is given. Both take their styles from the one colour-aware hook at the end.
 */
import { useFontScale } from "@quarvel/platform/appearance";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { wirelessPlanConfTestIds } from "../names";
import type { PlanFeature } from "../plans";

interface PlansBoxesProps {
  /**
   * The position in this array identifies a plan: selected and onSelected both count in it, so its
   * order must match the parent's list.
   */
  planTypes: { typeButtonLabel: string }[];
  /** Of the chosen one; -1 before there is one. */
  selected: number;
  onSelected: (index: number) => void;
}

/** Above it the boxes stand below each other. */
const LARGE_FONT_SCALE = 1.5;

/**
 * The font scale decides the layout. At 1.4 the boxes share one row in equal widths; from exactly
 * 1.5 on they stack, and flex is left out so that each takes its natural height.
 */
export function PlansBoxes({ planTypes, selected, onSelected }: PlansBoxesProps) {
  const styles = useStyles();
  const isRow = useFontScale() < LARGE_FONT_SCALE;
  return (
    <View testID={wirelessPlanConfTestIds.planBoxesContainer} style={[styles.boxes, isRow && styles.row]}>
      {planTypes.map(({ typeButtonLabel }, index) => {
        // The index keeps the id unique when two plan types carry the same label. It serves both
        // as React key and as test id, so a change to its form also changes what tests look up.
        const id = `${wirelessPlanConfTestIds.wirelessPlan}_${typeButtonLabel}_${index}`;
        const isChosen = index === selected;
        return (
          <Touchable
            key={id}
            testID={id}
            role="button"
            isChosen={isChosen}
            onPress={() => onSelected(index)}
            style={[styles.box, isRow && styles.equal, isChosen && styles.chosen]}
          >
            <TextWithStyle styleName="subtitleSmMedium" text={typeButtonLabel} customStyle={styles.label} />
          </Touchable>
        );
      })}
    </View>
  );
}

/** What the plan gives. */
export function PlanBoxSelections({ planFeatures = [] }: { planFeatures?: PlanFeature[] }) {
  const styles = useStyles();
  return (
    <View style={styles.features}>
      {planFeatures.map(({ title, description }, index) => (
        <View key={`${title}${index}`} accessible style={styles.feature}>
          <View style={styles.mark}>
            <MyQuarvelIcons.Check size={24} colorKey="iconActive" />
          </View>
          <View style={styles.words}>
            <TextWithStyle styleName="bodyMedium" text={title} customStyle={styles.title} />
            <TextWithStyle styleName="legalRegular" text={description} customStyle={styles.description} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * mark and words split a feature row 1 to 8: in a row 360 wide the mark gets 40 and the words 320.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  boxes: { gap: Spacing.XS },
  row: { flexDirection: "row", justifyContent: "space-between" },
  box: {
    minHeight: 44,
    justifyContent: "center",
    padding: Spacing.XS,
    borderWidth: 1,
    borderRadius: BorderRadius.S,
    borderColor: colors.GRAY_400,
  },
  equal: { flex: 1 },
  chosen: { borderColor: colors.BLUE, backgroundColor: colors.UTILITY_BLUE },
  label: { textAlign: "center", fontWeight: "bold", color: colors.HIGH_EMPHASIS },
  features: { gap: Spacing.S },
  feature: { flexDirection: "row" },
  mark: { flex: 1 },
  words: { flex: 8 },
  title: { color: colors.HIGH_EMPHASIS },
  description: { color: colors.MEDIUM_EMPHASIS },
}));
