/*
 * Draws a centred column for one item in the older kit: picture or icon, title, subtitle and,
 * where it applies, a link button. Colours come from the theme at render time, while sizes and
 * spacing sit in the static styles.
 */
import type { ImageTitleItem } from "@quarvel/features/trial/names";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

/** A picture or an icon over a few words. */
export function BasicImageTitle(item: ImageTitleItem & { onLinkPress?: () => void }) {
  // The link text comes with the item, the handler from the caller; the button appears when both
  // are there.
  const { image, icon, title, subtitle, linkText, onLinkPress } = item;
  const { BLUE, HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // The icon is the fallback for an item without a picture, so its name is not used when image is
  // set.
  return (
    <View style={styles.item}>
      {image ? (
        <RemoteImage uri={image} resizeMode="contain" style={styles.picture} />
      ) : (
        <MyQuarvelIconByName name={icon} size={Spacing["3XL"]} color={BLUE} />
      )}
      <TextWithStyle
        styleName="headingMdBold"
        text={title}
        accessibilityRole="header"
        customStyle={[styles.words, { color: HIGH_EMPHASIS }]}
      />
      <TextWithStyle
        styleName="bodyRegular"
        text={subtitle}
        customStyle={[styles.words, { color: MEDIUM_EMPHASIS }]}
      />
      {linkText && onLinkPress && (
        <ButtonWithStyle variant="btnDefLink" text={linkText} onPress={onLinkPress} />
      )}
    </View>
  );
}

/**
 * The fixed height holds the picture's place before it has loaded.
 */
const styles = StyleSheet.create({
  item: { alignItems: "center", gap: Spacing.M, paddingTop: Spacing.L },
  picture: { width: "100%", height: 160 },
  words: { textAlign: "center" },
});
