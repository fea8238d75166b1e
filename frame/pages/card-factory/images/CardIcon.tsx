import { addBrenlowBaseUrl } from "@quarvel/core/utils/urls";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, getImage } from "@quarvel/ui/theme";
import { memo, type ReactNode, useState } from "react";
import { Image, type ImageStyle } from "react-native";
import { cardNameToIcon } from "./cardNameToIcon";
import { fitPicture, getImageContainerSize } from "./imageContainerSize";

interface CardIconProps {
  iconUrl?: string;
  cardName?: string;
  testID?: string;
}

/** The picture of a slim card: from its address, from the app's own pictures, or the icon kept for its name. */
export const CardIcon = memo(function CardIcon({ iconUrl, cardName = "", testID }: CardIconProps) {
  const Icon = cardNameToIcon.get(cardName);
  const icon = Icon ? <Icon testID={testID} /> : null;
  return iconUrl ? <CardPicture iconUrl={iconUrl} testID={testID} fallback={icon} /> : icon;
});

interface CardPictureProps {
  iconUrl: string;
  testID?: string;
  fallback: ReactNode;
}

function CardPicture({ iconUrl, testID, fallback }: CardPictureProps) {
  const place = getImageContainerSize();
  const [size, setSize] = useState<ImageStyle>({ width: "100%", height: place.height });
  const uri = pictureAddress(iconUrl);
  if (!uri) return null;

  const isBitmap = uri.endsWith("png");
  const fit = () =>
    Image.getSize(
      uri,
      (width, height) => setSize(fitPicture({ width, height }, place)),
      () => {},
    );

  return (
    <RemoteImage
      uri={uri}
      testID={testID}
      accessibilityRole="image"
      resizeMode="contain"
      style={[size, isBitmap && { borderRadius: BorderRadius.S }]}
      fallback={fallback}
      onLoadEnd={isBitmap ? fit : undefined}
    />
  );
}

/** Other endings name a picture of the app's own, or nothing. */
function pictureAddress(iconUrl: string): string | undefined {
  if (/(svg|png)$/.test(iconUrl)) {
    return iconUrl.startsWith("http") ? iconUrl : addBrenlowBaseUrl(iconUrl);
  }
  const own = getImage(iconUrl);
  const uri = typeof own === "object" && "uri" in own ? own.uri : own;
  return typeof uri === "string" && uri.endsWith("png") ? uri : undefined;
}
