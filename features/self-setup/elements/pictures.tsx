/*
 * Draws the images and videos of a setup card from the loose data of its elements. An image goes
 * through a fixed order of checks: placement artwork, warning sign, bubble, pictogram, and last
 * the picture at its address. A media element plays the first address that passes the check, or
 * shows a placeholder that suits the colour mode. Both are exported for use as card elements and
 * take the same ElementProps.
 */
import { isValidUrl } from "@quarvel/core/utils/urls";
import { type ElementProps, recordOf, textOf } from "@quarvel/frame/adaptive-cards";
import { VideoView } from "@quarvel/platform/video";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, Space, useColors, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { imagePlaceholder, imagePlaceholderDark } from "@quarvel/ui/library/images/packaged";
import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { CSIImageStyle, CSIPictogramType } from "../document/vocabulary";
import { text } from "../texts";
import {
  BUBBLE_WIDTH,
  Bubble,
  CSIPlacementStatusImage,
  ExclamationTriangleInOrangeCircleSVG,
} from "./artwork";
import { useElementSet } from "./elementSets";
import { csiCardIds } from "./testIds";

const THUMBNAIL_SIZE = 72;
const PICTOGRAM_SIZE = 48;
const DEFAULT_IMAGE_SIZE = 120;

/**
 * Keyed by unknown so that data.size can be looked up as it comes. LARGE gives 200, while a size
 * that isn't listed, undefined included, falls back to 72 in CSIImage.
 */
const SIZES = new Map<unknown, number>([
  [CSIImageStyle.SMALL, 24],
  [CSIImageStyle.MEDIUM, THUMBNAIL_SIZE],
  [CSIImageStyle.LARGE, 200],
]);

/**
 * Typed as unknown[] so that includes accepts words that may not be pictogram types.
 */
const PICTOGRAMS: unknown[] = Object.values(CSIPictogramType);

/** The picture at `url`, unless one of its words names artwork of the app's own. */
export function CSIImage({ data }: ElementProps) {
  const { url = "" } = data;
  // All three fields are searched alike, so a word for artwork counts whichever of them carries
  // it.
  const words = [data.style, textOf(data.size), textOf(data.pictogram)];
  const placement = words.find((word) => word?.startsWith("placement"));
  if (placement) return <CSIPlacementStatusImage style={placement} />;
  if (words.includes(CSIImageStyle.WARNING)) return <ExclamationTriangleInOrangeCircleSVG />;
  if (words.includes(CSIImageStyle.BUBBLE)) return <CSIBubbleImage imageUri={url} />;
  // A known pictogram in one of the words wins; otherwise data.pictogram goes on as it is. An
  // unknown name there therefore ends in CSIPictogramEmbedInImage, which draws nothing, and not in
  // the remote picture below.
  const pictogram = words.find((word) => PICTOGRAMS.includes(word)) ?? data.pictogram;
  if (pictogram) return <CSIPictogramEmbedInImage pictogramType={pictogram} />;

  const side = SIZES.get(data.size) ?? THUMBNAIL_SIZE;
  return (
    <RemoteImage
      uri={url}
      resizeMode="contain"
      accessibilityLabel={textOf(data.altText)}
      style={{ width: side, height: side, alignSelf: "center" }}
      testID={csiCardIds.image}
    />
  );
}

/** Waves that spread around a piece of equipment. */
function CSIBubbleImage({ imageUri }: { imageUri: string }) {
  return (
    <View style={styles.bubble}>
      <Bubble />
      {imageUri !== "" && <RemoteImage uri={imageUri} resizeMode="contain" style={styles.inBubble} />}
    </View>
  );
}

function CSIPictogramEmbedInImage({ pictogramType }: { pictogramType: unknown }) {
  const { uiRibbonBackgroundGray } = useColors();
  // Looking the value up turns an unknown into a key that MyQuarvelPictograms can be indexed with,
  // without a cast.
  const name = Object.values(CSIPictogramType).find((known) => known === pictogramType);
  if (!name) return null;
  const Pictogram = MyQuarvelPictograms[name];
  return (
    <View style={[styles.tile, { backgroundColor: uiRibbonBackgroundGray }]}>
      <Pictogram size={PICTOGRAM_SIZE} />
    </View>
  );
}

/** A silent video that loops; a placeholder where there is none that plays. */
export function CSIMedia({ data }: ElementProps) {
  const { videoHeight } = useElementSet();
  const placeholder = useIsDarkMode() ? imagePlaceholderDark : imagePlaceholder;
  // Nothing sets this back, so after one error the placeholder stays for as long as the element is
  // mounted.
  const [hasFailed, setHasFailed] = useState(false);
  const sources: unknown[] = Array.isArray(data.sources) ? data.sources : [];
  // The first valid address is the one that plays. Later sources aren't tried when it fails, since
  // an error changes hasFailed alone.
  const uri = sources.map((source) => textOf(recordOf(source)?.url) ?? "").find(isValidUrl);

  if (!uri || hasFailed)
    return <Image source={placeholder} style={styles.placeholder} testID={csiCardIds.mediaPlaceholder} />;
  return (
    <VideoView
      source={{ uri }}
      fit="cover"
      isLooping
      isMuted
      onError={() => setHasFailed(true)}
      accessibilityLabel={textOf(data.altText) || text("selfSetup.video")}
      style={[styles.video, { height: videoHeight }]}
      testID={csiCardIds.video}
    />
  );
}

const styles = StyleSheet.create({
  bubble: { alignItems: "center", justifyContent: "center", marginBottom: Space.xs },
  inBubble: { position: "absolute", width: BUBBLE_WIDTH * 0.7, height: BUBBLE_WIDTH * 0.7 },
  tile: {
    width: THUMBNAIL_SIZE,
    height: THUMBNAIL_SIZE,
    borderRadius: BorderRadius._12,
    alignItems: "center",
    justifyContent: "center",
  },
  placeholder: { width: DEFAULT_IMAGE_SIZE, height: DEFAULT_IMAGE_SIZE, alignSelf: "center" },
  video: { width: "100%", borderRadius: BorderRadius._16, overflow: "hidden" },
});
