/*
 * Chooses and draws the picture of a slim card. `pictureAddress` turns the given address into one
 * that can be loaded; if there is none, or its loading fails, `CardIcon` looks for an icon under
 * the card's name. `CardPicture` reports a failed load upwards through `onGone`, and that state
 * makes the switch.
 */
import { addBrenlowBaseUrl } from "@quarvel/core/utils/urls";
import { isSvg, RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, getImage } from "@quarvel/ui/theme";
import { memo, useState } from "react";
import { Image, type ImageStyle, View } from "react-native";
import { cardNameToIcon } from "./cardNameToIcon";
import { fitPicture, getImageContainerSize } from "./imageContainerSize";

interface CardIconProps {
  iconUrl?: string;
  cardName?: string;
  testID?: string;
}

/**
 * The picture of a slim card: from its address, from the app's own pictures, or the icon kept for its name. Without
 * any it takes no room.
 */
export const CardIcon = memo(function CardIcon({ iconUrl, cardName = "", testID }: CardIconProps) {
  // Keeps the address that failed rather than a yes or no, so a card that gets another address
  // tries again.
  const [goneUri, setGoneUri] = useState<string>();
  const uri = iconUrl ? pictureAddress(iconUrl) : undefined;
  // The `key` starts `CardPicture` afresh for a new address; otherwise it would keep the size
  // measured for the old picture.
  if (uri && uri !== goneUri) {
    return <CardPicture key={uri} uri={uri} testID={testID} onGone={() => setGoneUri(uri)} />;
  }
  const Icon = cardNameToIcon.get(cardName);
  return Icon ? (
    <View>
      <Icon testID={testID} />
    </View>
  ) : null;
});

interface CardPictureProps {
  uri: string;
  testID?: string;
  onGone: () => void;
}

function CardPicture({ uri, testID, onGone }: CardPictureProps) {
  const place = getImageContainerSize();
  // Until a bitmap is measured it takes the full width and height of its place.
  const [size, setSize] = useState<ImageStyle>({ width: "100%", height: place.height });
  const isBitmap = !isSvg({ uri });
  // Runs once loading has ended, for bitmaps only; an SVG keeps the starting size. If measuring
  // fails, the size stays as it was.
  const fit = () =>
    Image.getSize(
      uri,
      (width, height) => setSize(fitPicture({ width, height }, place)),
      () => {},
    );

  return (
    <View style={{ width: place.width }}>
      <RemoteImage
        uri={uri}
        testID={testID}
        accessibilityRole="image"
        resizeMode="contain"
        style={[size, isBitmap && { borderRadius: BorderRadius.S }]}
        onLoadEnd={isBitmap ? fit : undefined}
        onLoadError={onGone}
      />
    </View>
  );
}

/** A path with another ending names a picture of the app's own, or nothing. */
function pictureAddress(iconUrl: string): string | undefined {
  if (/^https?:/.test(iconUrl)) return iconUrl;
  // The query is cut off for the check only: `/icons/tv.png?w=300` counts as a PNG and keeps its
  // `?w=300` when loaded.
  if (/(svg|png)$/.test(iconUrl.replace(/[?#].*/, ""))) return addBrenlowBaseUrl(iconUrl);
  const own = getImage(iconUrl);
  // `getImage` may give an object with a `uri` or the value itself; what is not a string ending in
  // `png` is dropped below.
  const uri = typeof own === "object" && "uri" in own ? own.uri : own;
  return typeof uri === "string" && uri.endsWith("png") ? uri : undefined;
}
