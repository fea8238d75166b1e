/*
 * Draws a banner with its title above it and follows the card's link on a press. The privacy
 * status picks the banner, and a small load state decides whether the loader covers the picture or
 * the slot disappears. Picture and loader get the same width and height from the data, so the slot
 * keeps its size when the picture arrives.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { SlimCardHandleClick } from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { PrivacyStatus, usePrivacyStatus } from "@quarvel/frame/pages/skeleton-page/privacy-status";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { BannerViewLoaderTemplate } from "./BannerViewLoaderTemplate";

export const AD_SLOT_CARD = "AD_SLOT_CARD";

export const adTitleTestId = getGeneratedTestID("adTitle", "AdSlotCard");

interface Banner {
  imageUrl: string;
  /** The banner's words, for those who don't see it. */
  text: string;
}

interface AdSlot {
  width: number;
  height: number;
  banner: Banner;
  /** Chosen by what the customer does; shown to those who agreed to that. */
  personalBanner?: Banner;
}

/** A banner in the page, marked as what it is. Without a banner the slot takes no room. */
export function AdSlotCard({ name, title, data, destLink, analytics, positionIndex }: CmsCard<AdSlot>) {
  const { textLegal } = useColors();
  const isPersonal = usePrivacyStatus() === PrivacyStatus.PERSONAL;
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  // The personal banner needs both the PERSONAL status and a value in the data. With that status
  // but no `personalBanner`, the expression falls through to the general one.
  const banner = (isPersonal && data?.personalBanner) || data?.banner;
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!data || !banner || state === "failed") return null;

  const { width, height } = data;
  return (
    <View style={styles.slot}>
      <Text styleName="legalRegular" text={title} customStyle={{ color: textLegal }} testID={adTitleTestId} />
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={banner.text}
        onPress={() => SlimCardHandleClick(false, destLink, name, analytics, positionIndex)}
        style={[styles.banner, { width, height }]}
      >
        <RemoteImage
          uri={banner.imageUrl}
          style={{ width, height }}
          onLoadEnd={() => setState("shown")}
          onLoadError={() => setState("failed")}
        />
        {state === "loading" && <BannerViewLoaderTemplate width={width} height={height} />}
      </Pressable>
    </View>
  );
}

/**
 * The hidden overflow cuts picture and loader to the rounded corners, with the strip of the loader
 * that starts 1.5 above the box.
 */
const styles = StyleSheet.create({
  slot: { alignItems: "center", gap: Space._2Xs, marginHorizontal: Space.lg, marginVertical: Space.sm },
  banner: { maxWidth: "100%", borderRadius: BorderRadius._8, overflow: "hidden" },
});
