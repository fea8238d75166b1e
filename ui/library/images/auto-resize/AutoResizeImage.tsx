/*
 * Shows an image across its box with an optional placeholder before it. The hook gets the box and
 * the source, and gives back the resize mode, the height used outside Android, and a load handler
 * that has to run for the natural size to become known. What is higher than the box is cut off at
 * its edge.
 */
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { isValidImageSource } from "@quarvel/core/utils/urls";
import { useState } from "react";
import {
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import type { Size } from "./fitImage";
import { packagedSize, readNaturalSize } from "./readNaturalSize";
import { useAutoResizeImageProps } from "./useAutoResizeImageProps";

type AutoResizeImageProps = Omit<ImageProps, "style" | "source" | "defaultSource"> & {
  style: Size & ViewStyle;
  /** Lets the image stand on the bottom of its box. */
  alignBottom?: boolean;
  source?: ImageSourcePropType;
  /** Shown until the image has loaded. */
  defaultSource?: ImageSourcePropType;
};

/** An image across the whole width of its box, as high as its shape asks for. */
export function AutoResizeImage({
  style,
  alignBottom = false,
  source,
  defaultSource,
  ...rest
}: AutoResizeImageProps) {
  const { height, resizeMode, onLoad } = useAutoResizeImageProps({ style, source });
  const [hasLoaded, setHasLoaded] = useState(false);
  const [loadedPlaceholder, setLoadedPlaceholder] = useState<Size>();
  // A packaged placeholder has its size at once on phones; otherwise the size arrives with its own
  // load event.
  const placeholder = packagedSize(defaultSource) ?? loadedPlaceholder;
  // Scales the placeholder to the box: 600 by 300 in a width of 342 gives 171. While its size is
  // unknown or its width is zero, the box's height serves.
  const placeholderHeight = placeholder?.width
    ? (style.width * placeholder.height) / placeholder.width
    : style.height;
  // Without a valid source the placeholder stays, whatever has loaded.
  const isValid = isValidImageSource(source);
  const box: StyleProp<ViewStyle> = [
    style,
    styles.box,
    { justifyContent: alignBottom ? "flex-end" : "flex-start" },
  ];

  return (
    <View style={box}>
      {defaultSource && (!hasLoaded || !isValid) && (
        <Image
          source={defaultSource}
          resizeMode={resizeMode}
          onLoad={(event) => readNaturalSize(event, defaultSource, setLoadedPlaceholder)}
          style={[styles.image, { height: placeholderHeight }]}
        />
      )}
      <Image
        {...rest}
        source={source}
        resizeMode={resizeMode}
        onLoad={(event) => {
          onLoad(event);
          setHasLoaded(true);
        }}
        style={[styles.image, { height: IS_ANDROID ? placeholderHeight : height }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: "hidden" }, image: { width: "100%" } });
