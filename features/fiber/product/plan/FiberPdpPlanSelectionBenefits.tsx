/*
 * Shows the first benefits of the chosen plan, each as an icon with its title. At ordinary text
 * sizes they stand in columns, and with large text they are stacked, with the icon beside the
 * words. The outer component lays out the places and the inner one fills a single place; both ask
 * for the text size, so their layouts change together. When the plan changes the places stay
 * mounted, and a place makes its entrance again if its own content is new.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { useEntrance } from "@quarvel/features/fiber/ring";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Durations } from "@quarvel/ui/theme";
import { View } from "react-native";
import Animated from "react-native-reanimated";
import type { FiberPlan } from "../records";
import { benefitIcon } from "./benefitIcons";

export const fiberPdpPlanSelectionBenefitsViewTestId = getGeneratedTestID(
  "fiber",
  "pdpPlanSelectionBenefits",
  "view",
);

export const fiberPdpPlanSelectionBenefitAnimatedViewTestId = getGeneratedTestID(
  "fiber",
  "fiberPdpPlanSelectionBenefit",
  "Animated.View",
);

/**
 * Fewer benefits leave fewer places, and a fourth is dropped without a hint.
 */
const SHOWN = 3;

interface BenefitsProps {
  benefits: FiberPlan["benefits"];
  /**
   * Picks the table that benefitIcon looks in. The two tables share no ids, so the wrong choice
   * would turn known icons into "Check".
   */
  isClassic?: boolean;
}

/** What the chosen plan is good for. */
export function FiberPdpPlanSelectionBenefits({ benefits = [], isClassic = false }: BenefitsProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  // The default turns undefined into an empty list, so both cases end here and no empty row takes
  // up space.
  if (benefits.length === 0) return null;
  return (
    <View
      testID={fiberPdpPlanSelectionBenefitsViewTestId}
      style={[styles.row, isTextLarge && styles.stacked]}
    >
      {benefits.slice(0, SHOWN).map(({ title, iconId }, index) => (
        <View
          // A benefit that both plans have stays still.
          key={index}
          style={[!isTextLarge && styles.place, !isTextLarge && index > 0 && styles.divided]}
        >
          <FiberPdpPlanSelectionBenefit {...{ title, iconId, isClassic }} />
        </View>
      ))}
    </View>
  );
}

interface BenefitProps {
  title: string;
  iconId: string;
  isClassic: boolean;
}

function FiberPdpPlanSelectionBenefit({ title, iconId, isClassic }: BenefitProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  // Icon and title together tell whether a place shows something new. If two plans both have TV
  // and "Films" in the second place, the string is "TV Films" for both and the trigger does not
  // change.
  const trigger = `${iconId} ${title}`;
  const rising = useEntrance({ trigger, durationMs: Durations.S, from: 15, to: 0 });
  return (
    <Animated.View
      accessible
      testID={fiberPdpPlanSelectionBenefitAnimatedViewTestId}
      style={[isTextLarge ? styles.line : styles.benefit, rising]}
    >
      <MyQuarvelIconByName name={benefitIcon(iconId, isClassic)} size={IconSize._LG} colorKey="iconNeutral" />
      <Text
        styleName="subtitleSmMedium"
        text={title}
        numberOfLines={isTextLarge ? undefined : 3}
        customStyle={[styles.words, !isTextLarge && styles.centred]}
      />
    </Animated.View>
  );
}

/**
 * With flex: 1 the columns share the width equally, so two get a half each and three a third.
 * Stacked places go without it, as flex would then act on their height. Dividers start at the
 * second column, which makes two lines for three benefits.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", paddingHorizontal: Space.xs },
  stacked: { flexDirection: "column", gap: Space.sm },
  place: { flex: 1, paddingHorizontal: Space.xs },
  divided: { borderLeftWidth: BorderWidth.md, borderLeftColor: colors.uiContainersStroke },
  benefit: { alignItems: "center", gap: Space.xs },
  line: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flexShrink: 1, color: colors.textHeading },
  centred: { textAlign: "center" },
}));
