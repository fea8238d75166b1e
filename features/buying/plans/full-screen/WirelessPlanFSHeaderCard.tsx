/*
 * Shows a single video item with its title texts in a carousel. The card flattens its optional
 * data into separate values and builds from them the one-element list that the carousel draws. A
 * top margin of the safe area inset keeps it clear of the top edge of the screen.
 */
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { HeroCarouselVideoItem } from "@quarvel/ui/design-system/media";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

const HEADER_IMAGE = { width: 259, height: 36 };

export interface PlanHeaderCardData {
  videoData?: { videoFirstFrameUrl?: string; videoUrl?: string; videoLastFrameUrl?: string };
  titleImageData?: { imageUrl?: string; imageAccessibility?: string };
  title?: string;
  subtitle?: string;
  legalText?: string;
}

/** A film about the network, under the see-through header. */
export function WirelessPlanFSHeaderCard({
  videoData = {},
  titleImageData = {},
  title = "",
  subtitle = "",
  legalText,
}: PlanHeaderCardData) {
  const { top } = useSafeAreaInsets();
  // Unpacked so that the memo below compares single values. Depending on videoData itself would
  // defeat it, as the default {} is a new object on each render.
  const { videoFirstFrameUrl = "", videoUrl = "", videoLastFrameUrl = "" } = videoData;
  const { imageUrl = "", imageAccessibility } = titleImageData;
  // The array keeps its identity until one of the listed values changes, so a rerender with equal
  // texts hands the carousel the same list. A new field in the item also needs its place in the
  // dependencies, or it would go stale.
  const itemData = useMemo(
    () => [
      {
        video: {
          urls: {
            lightMode: {
              videoFirstFrame: videoFirstFrameUrl,
              video: videoUrl,
              videoLastFrame: videoLastFrameUrl,
            },
          },
        },
        headerImage: { url: imageUrl, accessibilityLabel: imageAccessibility, style: HEADER_IMAGE },
        title,
        subtitle,
        legal: legalText,
        overlayMarginBottom: Space.xl + Space.md,
      },
    ],
    [
      videoFirstFrameUrl,
      videoUrl,
      videoLastFrameUrl,
      imageUrl,
      imageAccessibility,
      title,
      subtitle,
      legalText,
    ],
  );
  return (
    <View style={{ marginTop: top }}>
      <Carousel item={HeroCarouselVideoItem} itemData={itemData} />
    </View>
  );
}
