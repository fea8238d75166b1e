/*
 * Draws the summary of a wireless plan: a brand row, the plan's name, an optional subtitle and one
 * list of rows. convertPlanDetailsToListData flattens highlights and calls to action into rows of
 * one shape, and leadsOn then picks for each row between a pressable item and a line with a check
 * mark. A press goes to followPlanCta together with the line that usePageLine gave, so the card
 * holds no state and no navigation of its own.
 */
import { plainText } from "@quarvel/core/utils/pure";
import { usePageLine } from "@quarvel/features/wireless/line";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { ChevronRightSvg, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import {
  convertPlanDetailsToListData,
  followPlanCta,
  leadsOn,
  type PlanOverviewData,
  type PlanRow,
} from "./planOverview";
import {
  chevronIconTestId,
  devicePlanOverviewCardTestIds as ids,
  planHighlightItemTestId,
  planOverviewCtaButtonTestId,
  quarvelWirelessLogoTestId,
} from "./testIds";
import { text } from "./texts";

/**
 * The props object is the plan data itself and goes whole to the conversion. Highlights come
 * before calls to action, in the order in which they arrived. A call to action with neither a
 * native page nor a cta has nowhere to lead, so it is drawn as a highlight: two highlights and one
 * such action give three lines with check marks and no button.
 */
export function DevicePlanOverviewCard(plan: PlanOverviewData) {
  const styles = useStyles();
  return (
    <View testID={ids.container} style={styles.card}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={text("devicePlan.logo")}
        testID={quarvelWirelessLogoTestId}
        style={styles.logo}
      >
        <MyQuarvelIcons.QuarvelGlobe size={IconSize._MD} colorKey="iconLink" />
        <Text styleName="bodySmMedium" text={text("devicePlan.brand")} customStyle={styles.brand} />
      </View>
      <Text
        testID={ids.PlanName}
        styleName="heading2XlBold"
        accessibilityRole="header"
        text={plainText(plan.planName)}
      />
      {!!plan.subtitle && <Text styleName="bodySmRegular" text={plan.subtitle} customStyle={styles.subtle} />}
      <View testID={ids.list} style={styles.list}>
        {convertPlanDetailsToListData(plan).map((row) =>
          leadsOn(row) ? (
            <PlanCtaItem key={row.id} row={row} />
          ) : (
            <PlanHighlightItem key={row.id} row={row} />
          ),
        )}
      </View>
    </View>
  );
}

/**
 * The test id on the outer view carries the row's index, while the one on the text is the same for
 * every highlight.
 */
function PlanHighlightItem({ row }: { row: PlanRow }) {
  const styles = useStyles();
  return (
    <View testID={row.testID} style={styles.highlight}>
      <MyQuarvelIcons.CheckCircleFilled size={IconSize._MD} colorKey="iconSuccess" />
      <Text
        testID={planHighlightItemTestId}
        styleName="bodyBaseRegular"
        text={plainText(row.title)}
        customStyle={styles.rest}
      />
    </View>
  );
}

/**
 * The line is read during rendering and kept for the press handler, since a hook can't be called
 * from inside onPress.
 */
function PlanCtaItem({ row }: { row: PlanRow }) {
  const styles = useStyles();
  const line = usePageLine();
  return (
    <View testID={row.testID}>
      <PressableSurface
        testID={planOverviewCtaButtonTestId}
        onPress={() => followPlanCta(row, line)}
        style={(pressed) => [styles.cta, pressed && styles.pressed]}
      >
        <Text styleName="bodyBaseMedium" text={row.title} customStyle={styles.rest} />
        <ChevronRightSvg testID={chevronIconTestId} size={IconSize._MD} colorKey="uiButtonsLinkIcon" />
      </PressableSurface>
    </View>
  );
}

/**
 * The list sets no gap of its own: a highlight brings its bottom padding, a call to action its
 * vertical padding and top border. `rest` gives the text the width left beside the icon, so that a
 * long title wraps instead of pushing the icon out of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { paddingHorizontal: Space.lg, paddingTop: Space.lg, gap: Space._2Xs },
  logo: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  brand: { flex: 1, color: colors.textActive },
  subtle: { color: colors.textBodySubtle },
  list: { marginTop: Space.md },
  highlight: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingBottom: Space.md },
  rest: { flex: 1 },
  cta: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.md,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpacity,
  },
  pressed: { opacity: Opacity._80 },
}));
