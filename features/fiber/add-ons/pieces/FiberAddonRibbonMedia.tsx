/*
 * Draws an extra's picture or film inside a band shape, and a drawing on a solid band once loading
 * has failed. The shape of the media record decides: one with a `url` key goes to the image, any
 * other to the video. Both hand their load errors to the same handler, which sets the one piece of
 * state, and the next render takes the fallback branch.
 */
import { RemoteImage, Video, VideoPlaybackMode } from "@quarvel/ui/design-system/media";
import { BackgroundType, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { FiberAddonFallback, FiberAddonMedia } from "../records";

interface FiberAddonRibbonMediaProps {
  /** "left" mirrors the band. */
  ribbonDirection?: string;
  media: FiberAddonMedia;
  fallback: FiberAddonFallback;
}

/** The picture or film over an extra, cut to a band's shape. */
export function FiberAddonRibbonMedia({ ribbonDirection, media, fallback }: FiberAddonRibbonMediaProps) {
  // Nothing here sets it back to false, so the fallback stays until the component is mounted anew.
  const [hasFailed, setHasFailed] = useState(false);
  // An exact match: "right", undefined or any other string leaves the band unmirrored.
  const mirror = ribbonDirection === "left";
  const { accessibilityLabel } = media;
  const onLoadError = () => setHasFailed(true);
  if (hasFailed) return <Fallback mirror={mirror} {...fallback} />;
  return (
    <RibbonContainer
      type={BackgroundType.None}
      shouldUseMaskContainer
      mirror={mirror}
      contentStyle={styles.edge}
    >
      {"url" in media ? (
        <View style={styles.media}>
          <RemoteImage
            uri={media.url}
            resizeMode="cover"
            accessibilityLabel={accessibilityLabel}
            onLoadError={onLoadError}
            // Vector pictures have a height of their own.
            style={styles.picture}
          />
        </View>
      ) : (
        <Video
          videoUrls={media.urls}
          playbackMode={VideoPlaybackMode.PLAYING}
          accessibilityLabel={accessibilityLabel}
          onLoadError={onLoadError}
          containerStyle={styles.media}
        />
      )}
    </RibbonContainer>
  );
}

/**
 * Takes the band's colour and the type out of the record, so that `drawing` holds just what goes
 * on to the icon or pictogram: name, size, colour key and label.
 */
function Fallback({
  mirror,
  ribbonBackgroundColor,
  type,
  ...drawing
}: FiberAddonFallback & { mirror: boolean }) {
  const Drawing = type === "pictogram" ? MyQuarvelPictogramByName : MyQuarvelIconByName;
  return (
    <RibbonContainer type={BackgroundType.Solid} backgroundColor={ribbonBackgroundColor} mirror={mirror}>
      <View style={styles.fallback}>
        <Drawing {...drawing} accessibilityRole="image" />
      </View>
    </RibbonContainer>
  );
}

const styles = StyleSheet.create({
  // The picture reaches the band's edges.
  edge: { paddingTop: 0, paddingBottom: 0 },
  media: { width: "100%", aspectRatio: 4 / 3 },
  picture: { width: "100%", height: "100%" },
  fallback: { alignItems: "center", padding: Space.xl },
});
