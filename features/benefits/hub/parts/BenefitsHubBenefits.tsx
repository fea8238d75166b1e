/*
 * Draws the panel of membership perks: a title, and below it one row with a check mark for each
 * perk. The perks arrive as HTML, and each is turned into plain text on its way to the screen.
 */
import { plainText, replaceSupTagHtmlToSuperscript } from "@quarvel/core/utils/pure";
import { BoxShadow } from "@quarvel/ui/design-system/tokens";
import { filledcheckCircle } from "@quarvel/ui/icons/status";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { hubTestIds } from "../testIds";

/**
 * A missing or null list leaves the title alone in its panel. Each perk's text is also the key of
 * its row, so the texts must differ from one another. Superscript tags are converted before the
 * rest is made plain, which keeps the footnote marks: a tagged 2 ends up as "²".
 */
export function BenefitsHubBenefits({ title, benefits }: { title?: string; benefits?: string[] }) {
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      <TextWithStyle
        testID={hubTestIds.bHPerksTitleTestId}
        accessibilityRole="header"
        styleName="bodyMedium"
        text={title}
      />
      {benefits && (
        <View testID={hubTestIds.bHBenefitsListTestId} style={styles.list}>
          {benefits.map((benefit, index) => (
            <View key={benefit} style={styles.row}>
              {filledcheckCircle(hubTestIds.bHBenefitsCheckCircleTestId)}
              <TextWithStyle
                testID={`${hubTestIds.bHBenefitsTextTestId}-${index}`}
                styleName="bodySmRegular"
                customStyle={styles.benefit}
                text={plainText(replaceSupTagHtmlToSuperscript(benefit))}
              />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The perk's text takes the width that the check mark leaves, so a long one wraps beside the mark
 * instead of running out of the panel.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  panel: {
    gap: Spacing.S,
    padding: Spacing.M,
    borderRadius: BorderRadius.L,
    backgroundColor: colors.NESTED_CARD_FL,
    ...BoxShadow.shadowSm,
  },
  list: { gap: Spacing.S },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  benefit: { flex: 1 },
}));
