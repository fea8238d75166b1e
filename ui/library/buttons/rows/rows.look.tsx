/*
 * Shows the button rows, a larger signal icon, the help buttons and the share icon on one sheet.
 * It takes no props, and pressing a row does nothing.
 */
import { MoreHelpButtons, ShareBoxIcon } from "@quarvel/ui/library/buttons/help";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { ButtonsWithIconAndChevron } from "./ButtonsWithIconAndChevron";
import { ButtonIconType, WirelessNetworkIconSB } from "./buttonIcons";

export default function ButtonRowsSheet() {
  const { FULL_WIDTH_CARD, BLUE } = useColors();
  // The rows come from the values of ButtonIconType, so a type added there appears here without a
  // change.
  const buttons = Object.values(ButtonIconType).map((iconType) => ({
    iconType,
    title: `What ${iconType} offers`,
    onPress: () => {},
  }));
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <ButtonsWithIconAndChevron buttons={buttons} />
      <WirelessNetworkIconSB color={BLUE} size={64} />
      <MoreHelpButtons chatText="Chat with us" findStoreText="Find a store" callText="Call us" />
      <MoreHelpButtons chatText="Chat with us" findStoreText="" callText="Call us" />
      {ShareBoxIcon()}
    </View>
  );
}
