/*
 * Draws the protection options as a group of radio rows in the order in which they are given. It
 * holds no choice itself: the chosen id comes in as a prop, and a press hands the row's product id
 * back to the parent, which has to pass it in again for the row to look chosen.
 */
import { OptionRow } from "@quarvel/features/buying/pieces";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { insuranceButtonTestId, insurancesScreenWrapperId, type ProtectionOption } from "./protection";

interface InsurancesProps {
  insurances: ProtectionOption[];
  selectedInsuranceId: string | undefined;
  onSelectInsurance: (productId: string) => void;
}

/** The ways to protect a phone, of which the customer takes one. */
export const Insurances = ({ insurances, selectedInsuranceId, onSelectInsurance }: InsurancesProps) => (
  <View testID={insurancesScreenWrapperId} role="radiogroup" style={styles.options}>
    {insurances.map(({ productId = "", title = "", description, priceFormatted, longPerMonth }) => {
      // While nothing is selected the id is undefined, and no row is marked: an option without a
      // product id counts as "", which isn't undefined.
      const isChosen = productId === selectedInsuranceId;
      return (
        <OptionRow
          key={productId}
          testID={insuranceButtonTestId(title, isChosen ? "_selected" : "")}
          title={title}
          subtitle={description}
          price={priceFormatted}
          priceNote={longPerMonth || text("buyingAddOns.perMonth")}
          isChosen={isChosen}
          onPress={() => onSelectInsurance(productId)}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({ options: { gap: Space.xs } });
