import { translate } from "@quarvel/core/i18n";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import { isCarrierAddress } from "@quarvel/frame/web/address";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import "./texts";

/** Under the carrier's header every page looks like the carrier's: one that is not says whose it is. */
export function ForeignHostBar({ url = "" }: { url?: string }) {
  const borderBottomColor = useColors("uiContainersStroke");
  const address = parseWebAddress(url.replace(/^blob:/, ""));
  if (!address || isCarrierAddress(address.href)) return null;

  return (
    <View accessible role="note" style={[styles.bar, { borderBottomColor }]}>
      <Text styleName="bodyXsRegular" text={translate("inAppBrowser.foreignPage")} />
      {/* Never cut short: the end of a host tells who owns it. */}
      <Text styleName="bodySmMedium" text={address.isSecure ? address.host : address.origin} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: Space.lg, paddingVertical: Space.xs, borderBottomWidth: 1 },
});
