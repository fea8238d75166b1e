/*
 * Draws a prefix, an address and a suffix as running text, in one colour, with the address set
 * apart by its weight. The container's style is left to the caller.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import { type StyleProp, Text, View, type ViewStyle } from "react-native";
import type { ServiceAddressTexts } from "./records";

interface BroadbandServiceAddressProps extends ServiceAddressTexts {
  containerStyle?: StyleProp<ViewStyle>;
}

/** Where the service is for, as one paragraph. */
export function BroadbandServiceAddress(props: BroadbandServiceAddressProps) {
  const { addressPrefix, address, addressSuffix, containerStyle } = props;
  const customStyle = { color: useColors("MEDIUM_EMPHASIS") };
  // The outer Text makes the three flow and wrap as one paragraph; straight inside the View, each
  // would be a block of its own. Nothing is put between them, so a prefix has to bring its own
  // closing space.
  return (
    <View style={containerStyle}>
      <Text>
        <TextWithStyle
          styleName="bodyRegular"
          text={addressPrefix}
          accessibilityLabel={addressPrefix}
          customStyle={customStyle}
        />
        <TextWithStyle
          styleName="bodyMedium"
          text={address}
          accessibilityLabel={address}
          customStyle={customStyle}
        />
        <TextWithStyle
          styleName="bodyRegular"
          text={addressSuffix}
          accessibilityLabel={addressSuffix}
          customStyle={customStyle}
        />
      </Text>
    </View>
  );
}
