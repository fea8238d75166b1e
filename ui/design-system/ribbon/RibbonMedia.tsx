/*
 * Draws the gradient, image or looping video of a band, filling the box it is put in. It knows
 * nothing of the band's shape: RibbonContainer cuts it with a mask once the band is measured, and
 * paints solid bands itself. The type decides which of the settings are read; those for other
 * types are ignored.
 */
import { Gradient } from "@quarvel/platform/gradient";
import { VideoView } from "@quarvel/platform/video";
import { RemoteImage, useIsInSight } from "@quarvel/ui/design-system/media";
import { type ImageProps, StyleSheet } from "react-native";
import { ribbonContainerTestIds } from "./ribbonTestIds";

export const BackgroundType = {
  Video: "video",
  Image: "image",
  Gradient: "gradient",
  Solid: "solid",
  None: "none",
} as const;

/**
 * In shares of the box, not pixels: (0, 0) is the upper left corner, (1, 1) the lower right.
 */
type Point = { x: number; y: number };

export type RibbonBackgroundProps = {
  type?: (typeof BackgroundType)[keyof typeof BackgroundType];
  /** For a solid band. */
  backgroundColor?: string;
  /**
   * The first one also paints the whole band until it is measured.
   */
  gradientColors?: readonly string[];
  gradientStart?: Point;
  gradientEnd?: Point;
  backgroundImageUrl?: string;
  backgroundResizeMode?: ImageProps["resizeMode"];
  backgroundVideoUrl?: string;
  videoContentFit?: "contain" | "cover" | "fill";
};

/**
 * Kept outside the component, so a band without points of its own passes on the same objects at
 * each render.
 */
const TOP_LEFT = { x: 0, y: 0 };
const BOTTOM_RIGHT = { x: 1, y: 1 };

/** The gradient, image or video behind a band. */
export function RibbonMedia({
  type,
  gradientColors = [],
  gradientStart = TOP_LEFT,
  gradientEnd = BOTTOM_RIGHT,
  backgroundImageUrl = "",
  backgroundResizeMode = "cover",
  backgroundVideoUrl,
  videoContentFit = "cover",
}: RibbonBackgroundProps) {
  if (type === BackgroundType.Gradient) {
    return <Gradient colors={gradientColors} start={gradientStart} end={gradientEnd} style={styles.fill} />;
  }
  if (type === BackgroundType.Image) {
    return (
      <RemoteImage
        testID={ribbonContainerTestIds.BACKGROUND_IMAGE}
        uri={backgroundImageUrl}
        resizeMode={backgroundResizeMode}
        style={styles.fill}
      />
    );
  }
  // Whatever is neither gradient nor image ends here; a missing or empty address draws nothing.
  return backgroundVideoUrl ? <BackgroundVideo url={backgroundVideoUrl} fit={videoContentFit} /> : null;
}

function BackgroundVideo({ url, fit }: { url: string; fit: "contain" | "cover" | "fill" }) {
  // A component of its own, so that the hook runs just for bands with a video, which pauses while
  // out of sight.
  const isInSight = useIsInSight();
  return (
    <VideoView
      testID={ribbonContainerTestIds.VIDEO_BACKGROUND}
      source={{ uri: url }}
      fit={fit}
      isLooping
      isMuted
      isPaused={!isInSight}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { width: "100%", height: "100%" } });
