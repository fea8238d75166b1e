/*
 * A gallery page that shows the shared shop pieces with fixed sample data and handlers that do
 * nothing. The header buttons sit on a dark strip because both are drawn in white.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { BackButton, CloseButton, ErrorScreenContent, TotalBill } from ".";

const nothing = () => {};
const errorScreen = { title: "We couldn't load your offers.", action: "Please try again.", cta: "Try again" };

export default function Pieces() {
  // The bill appears twice: once with its price row, once without it and with the spinner. The
  // error screen gets a fixed height of 420 to lay itself out in.
  return (
    <View style={{ gap: Space.lg, padding: Space.lg }}>
      <View
        style={{
          flexDirection: "row",
          justifyContent: "space-between",
          backgroundColor: useColors("fixedSurfaceInverseInfo"),
        }}
      >
        <BackButton onPress={nothing} />
        <CloseButton colorKey="fixedGraysWhite" onPress={nothing} />
      </View>
      <TotalBill
        btnLabel="Continue"
        legals="Plus taxes and fees."
        monthlyPayment={{ title: "Monthly total", price: 65 }}
        onPress={nothing}
      />
      <TotalBill btnLabel="Continue" legals="Plus taxes and fees." isLoading onPress={nothing} />
      <View style={{ height: 420 }}>
        <ErrorScreenContent texts={{ errorScreen }} onScreenRetry={nothing} onClose={nothing} />
      </View>
    </View>
  );
}
