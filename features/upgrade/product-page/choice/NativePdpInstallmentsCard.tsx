/*
 * Turns the card's data into payment options through `useInstallments` and lists them under a
 * heading. The card keeps no state of its own: the options go on to the rows just as the hook
 * returns them.
 */
import {
  ClassicOptionRows,
  type InstallmentsCardData,
  paymentLabels,
  useInstallments,
} from "@quarvel/features/device-page";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { installmentsOptionIds as ids } from "../testIds";

/** Monthly installments, or all at once. */
export function NativePdpInstallmentsCard({ data }: { data: InstallmentsCardData }) {
  const styles = useStyles();
  const options = useInstallments(data);
  // With no options the whole card goes, heading included. The check stands below both hooks,
  // since React needs the same hooks in the same order on every render.
  if (options.length === 0) return null;
  return (
    <View testID={ids.wrapper} style={styles.card}>
      <TextWithStyle
        accessibilityRole="header"
        testID={ids.title}
        styleName="headingMdBold"
        text={paymentLabels(data.labels)("title")}
        customStyle={styles.title}
      />
      <ClassicOptionRows testID={ids.cardContainer} options={options} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.S, padding: Spacing.M },
  title: { color: colors.HIGH_EMPHASIS },
}));
