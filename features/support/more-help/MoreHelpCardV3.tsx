/*
 * Shows the same help tiles without a ribbon and with the responsive layout, or an icon in their
 * place after an error.
 */
import { MoreHelp } from "@quarvel/features/shop/more-help";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import type { MoreHelpCardData } from "./cardData";

export default function MoreHelpCardV3({ errorIconName, ...data }: MoreHelpCardData) {
  // Null counts as an error too and is passed on as undefined, without a fallback name chosen
  // here.
  if (errorIconName !== undefined) {
    return (
      <View testID="moreHelpError" style={styles.error}>
        <MyQuarvelIconByName
          name={errorIconName ?? undefined}
          size={IconSize._2XL}
          colorKey="fixedIconsInverseNeutral"
        />
      </View>
    );
  }
  // The space above is added just for a shown title; headers may be absent.
  return (
    <View style={[styles.card, !!data.headers?.showTitle && styles.titled]}>
      <MoreHelp {...data} layout="responsive" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: Space.lg, marginBottom: Space.xl },
  titled: { marginTop: Space.xl },
  error: { alignItems: "center", padding: Space.lg },
});
