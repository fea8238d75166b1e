import { useImageUrl } from "@quarvel/core/utils/hooks";
import { isSvg, RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { deviceImagePlaceholder } from "@quarvel/ui/library/images/packaged";
import { useEffect, useState } from "react";
import { Image, type StyleProp, View, type ViewStyle } from "react-native";
import { deviceImagesTestIds } from "./testIds";

interface DeviceImagesCarouselItemProps {
  /** An address or a path of the site. */
  image: string;
  customStyle?: StyleProp<ViewStyle>;
}

/** One picture of a phone. The placeholder stands in until the picture's shape is known. */
export function DeviceImagesCarouselItem({ image, customStyle }: DeviceImagesCarouselItemProps) {
  const styles = useStyles();
  const url = useImageUrl(image);
  const aspectRatio = useAspectRatio(url);
  const placeholder = (
    <Image
      testID={deviceImagesTestIds.image}
      source={deviceImagePlaceholder}
      resizeMode="contain"
      style={styles.placeholder}
    />
  );
  return (
    <View style={[styles.page, customStyle]}>
      {aspectRatio ? (
        <RemoteImage
          testID={deviceImagesTestIds.image}
          uri={url}
          resizeMode="contain"
          style={[styles.picture, { aspectRatio }]}
          fallback={placeholder}
        />
      ) : (
        placeholder
      )}
    </View>
  );
}

function useAspectRatio(url: string): number | undefined {
  // Phones can't tell the size of a drawing, which fits into any frame.
  const isDrawing = isSvg({ uri: url });
  const [known, setKnown] = useState<{ url: string; aspectRatio: number }>();
  useEffect(() => {
    let isWanted = !isDrawing && !!url;
    if (isWanted)
      Image.getSize(
        url,
        (width, height) => isWanted && width && height && setKnown({ url, aspectRatio: width / height }),
        () => {},
      );
    return () => {
      isWanted = false;
    };
  }, [url, isDrawing]);
  if (isDrawing) return 1;
  return known?.url === url ? known.aspectRatio : undefined;
}

const HEIGHT = 240;
const inner = HEIGHT - 2 * Space.md;

const useStyles = getStylesWithColorsHook((colors) => ({
  page: {
    height: HEIGHT,
    marginHorizontal: Space.lg,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiListBackplateActive,
  },
  picture: { height: inner, maxWidth: "100%", borderRadius: BorderRadius._16 },
  placeholder: { width: inner, height: inner },
}));
