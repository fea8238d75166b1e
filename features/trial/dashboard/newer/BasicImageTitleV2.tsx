/*
 * Draws a centred column: a remote picture or else a named icon, then title, subtitle and an
 * optional link button. The caller supplies the press handler, so this piece knows nothing of
 * where the link leads.
 */
import type { ImageTitleItem } from "@quarvel/features/trial/names";
import { Button } from "@quarvel/ui/design-system/button";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { type ColorKey, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

interface BasicImageTitleProps extends ImageTitleItem {
  /**
   * Applies to the icon, so it has no effect when there is a picture.
   */
  iconColor?: ColorKey;
  /**
   * The button needs both this and linkText; with one of them missing it is left out.
   */
  onLinkPress?: () => void;
  /** Without space below. */
  isLast?: boolean;
}

/** A picture or an icon over a few words. */
export function BasicImageTitleV2(item: BasicImageTitleProps) {
  const { image, icon, title, subtitle, linkText, iconColor = "iconNeutral", onLinkPress, isLast } = item;
  // The picture wins when an item carries both picture and icon.
  return (
    <View style={[styles.item, !isLast && styles.apart]}>
      {image ? (
        <RemoteImage uri={image} resizeMode="contain" style={styles.picture} />
      ) : (
        <MyQuarvelIconByName name={icon} size={IconSize._XL} colorKey={iconColor} />
      )}
      <Words isCentered styleName="headingSmMedium" text={title} />
      <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={subtitle} />
      {linkText && onLinkPress && <Button variant="frameless" label={linkText} onPress={onLinkPress} />}
    </View>
  );
}

/**
 * The picture's box is 160 high, and "contain" fits the whole picture inside it without cropping.
 */
const styles = StyleSheet.create({
  item: { alignItems: "center", gap: Space.xs },
  apart: { marginBottom: Space.lg },
  picture: { width: "100%", height: 160 },
});
