/*
 * Lays out samples of the four link and button components on one padded card, for looking at
 * rather than pressing: the handlers given here do nothing. The underlined link is wrapped in a
 * safe area provider because its component uses a safe area view.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { DeprecatedButton } from "./DeprecatedButton";
import { DeprecatedLinkText } from "./DeprecatedLinkText";
import { RowLink } from "./RowLink";
import { TextButtonWithStyle } from "./TextButtonWithStyle";

export default function LinksSheet() {
  const { BLUE, BLUE_DISABLED, FULL_WIDTH_CARD, UTILITY_BLUE, WHITE } = useColors();
  // Both buttons share this; the disabled one replaces background and border, so its text appears
  // in BLUE_DISABLED on UTILITY_BLUE.
  const colors = {
    textColor: BLUE,
    backgroundColor: WHITE,
    borderColor: BLUE,
    disabledTextColor: BLUE_DISABLED,
  };
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <DeprecatedButton text="Change address" colors={colors} />
      <DeprecatedButton
        disabled
        text="Change address"
        disabledText="Address is being changed"
        colors={{ ...colors, backgroundColor: UTILITY_BLUE, borderColor: UTILITY_BLUE }}
      />
      <SafeAreaProvider>
        <DeprecatedLinkText isAccessible onPress={() => {}}>
          Terms and conditions
        </DeprecatedLinkText>
      </SafeAreaProvider>
      <RowLink text="See all plans" onPress={() => {}} />
      <TextButtonWithStyle infoText="Did not get a code?" linkText="Send it again" />
    </View>
  );
}
