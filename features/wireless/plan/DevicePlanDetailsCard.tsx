/*
 * Draws a plan's details as a card with a title and a list of features, each with an optional HTML
 * description. The card and its items take their styles from one theme hook, and the item adjusts
 * its HTML text to the font scale itself.
 */
import { parseHtmlEntities } from "@quarvel/core/utils/pure";
import { useFontScale } from "@quarvel/platform/appearance";
import { Text, textStyles } from "@quarvel/ui/design-system/text";
import { BorderWidth, getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { HtmlView } from "@quarvel/ui/library/html";
import { View } from "react-native";
import { devicePlanDetailsCardTestIds, devicePlanDetailsListItemTestIds } from "./testIds";

/**
 * Descriptions grow to at most twice their base size, whatever scale is reported.
 */
const MAX_FONT_SCALE = 2;

interface PlanFeature {
  title?: string;
  /** HTML. */
  description?: string;
}

export interface PlanDetailsData {
  title?: string;
  planFeatures?: PlanFeature[];
}

/**
 * Without features the card shows its title and the first divider. Dividers inside the list come
 * before every item but the first, so three features have two between them.
 */
export function DevicePlanDetailsCard({ title, planFeatures = [] }: PlanDetailsData) {
  const styles = useStyles();
  return (
    <View testID={devicePlanDetailsCardTestIds.container} style={styles.card}>
      <Text styleName="bodySmRegular" text={title} customStyle={styles.title} />
      <View style={styles.divider} />
      <View testID={devicePlanDetailsCardTestIds.list}>
        {planFeatures.map((feature, index) => (
          <View key={index}>
            {index > 0 && <View style={styles.divider} />}
            <DevicePlanDetailsListItem {...feature} />
          </View>
        ))}
      </View>
    </View>
  );
}

function DevicePlanDetailsListItem({ title, description }: PlanFeature) {
  const styles = useStyles();
  const { textBodySubtle, textLink } = useColors();
  // The sizes in `baseStyle` are multiplied by hand. A scale of 1.5 would turn a size of 16 into
  // 24, while a scale of 3 is cut to 2 and gives 32.
  const scale = Math.min(useFontScale(), MAX_FONT_SCALE);
  // The zeros keep the multiplications below numeric if the text style lacks a size.
  const { fontFamily, fontSize = 0, lineHeight = 0 } = textStyles.bodySmRegular;
  // `!!` keeps an empty description from being rendered as a bare string outside a `Text`.
  return (
    <View testID={devicePlanDetailsListItemTestIds.container} style={styles.feature}>
      <Text styleName="headingSmMedium" accessibilityRole="header" text={title} />
      {!!description && (
        <HtmlView
          html={parseHtmlEntities(description)}
          baseStyle={{
            fontFamily,
            fontSize: fontSize * scale,
            lineHeight: lineHeight * scale,
            color: textBodySubtle,
          }}
          tagsStyles={{ a: { color: textLink }, p: { marginVertical: 0 } }}
        />
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { padding: Space.lg },
  title: { marginBottom: Space.md },
  divider: { height: BorderWidth.md, backgroundColor: colors.uiGenericStrokeOpacity },
  feature: { paddingVertical: Space.md, gap: Space._3Xs },
}));
