/*
 * Lets the customer choose a protection on the older page. `useProtectionChoice` makes the
 * options, the chosen id and the callback out of the card's data, and `Insurances` draws them. The
 * details sheet is mounted along with the card and opened by its id through `SheetManager`, so no
 * open state is kept here.
 */
import { SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { InsuranceDetailsScreen } from "../protection/InsuranceDetailsScreen";
import { Insurances } from "../protection/Insurances";
import {
  InsurancesActionSheetIds,
  type ProtectionCardAnalytics,
  type ProtectionCardData,
} from "../protection/protection";
import { useProtectionChoice } from "../protection/useProtectionChoice";
import { text } from "../texts";

interface InsuranceCardProps {
  data?: ProtectionCardData;
  analytics?: ProtectionCardAnalytics;
}

/**
 * The link to the details shows only when the data has `details`. Its label is the back end's, or
 * the app's own text when that is missing or empty.
 */
export function AddOnInsuranceCard({ data = {}, analytics }: InsuranceCardProps) {
  const styles = useStyles();
  const { options, selectedId, choose } = useProtectionChoice(data, analytics);
  // No options means no card at all, and the details sheet goes with it. Both hooks have run by
  // then, so their order holds when options come or go.
  if (options.length === 0) return null;
  return (
    <View style={styles.card}>
      <TextWithStyle
        accessibilityRole="header"
        styleName="headingMdBold"
        text={data.title}
        customStyle={styles.title}
      />
      <TextWithStyle styleName="bodyRegular" text={data.description} customStyle={styles.text} />
      <Insurances insurances={options} selectedInsuranceId={selectedId} onSelectInsurance={choose} />
      {!!data.details && (
        <Touchable
          role="button"
          hitSlop={Spacing.S}
          onPress={() => void SheetManager.show(InsurancesActionSheetIds.INSURANCE_CONTENT_MODAL)}
        >
          <TextWithStyle
            styleName="bodySmMedium"
            text={data.details.linkLabel || text("buyingAddOns.whatIsCovered")}
            customStyle={styles.link}
          />
        </Touchable>
      )}
      <InsuranceDetailsScreen {...data} analytics={analytics} />
    </View>
  );
}

/**
 * The colors come from the theme, so the styles are read by a hook inside the component.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.S, padding: Spacing.M },
  title: { color: colors.HIGH_EMPHASIS },
  text: { color: colors.MEDIUM_EMPHASIS },
  link: { color: colors.BLUE },
}));
