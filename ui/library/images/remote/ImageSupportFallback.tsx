/*
 * Shows a raster picture from an address or a ready source, and hands over to StandIn when there
 * is nothing it may load or the loading has failed. usePictureFallback holds the step reached: a
 * failed main picture moves it to the local picture if one was given, else to the drawing. The
 * rest properties go on to StandIn, so size, label and test ID carry over.
 */
import { wholeAddress } from "@quarvel/ui/design-system/media";
import { useLoadable } from "@quarvel/ui/library/images/sources";
import {
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { pictureAccess } from "./pictureAccess";
import { type FallbackProps, StandIn } from "./StandIn";
import { FallbackState, usePictureFallback } from "./usePictureFallback";

export type ImageSupportFallbackProps = FallbackProps &
  Pick<ImageProps, "defaultSource" | "resizeMethod" | "resizeMode"> & {
    uri?: string;
    /** Drawn in place of the address. */
    source?: ImageSourcePropType;
    customStyles?: StyleProp<ImageStyle>;
  };

/** A raster image that never leaves a hole. */
export function ImageSupportFallback({
  uri,
  source,
  defaultSource,
  resizeMethod,
  resizeMode,
  customStyles,
  onError,
  ...fallback
}: ImageSupportFallbackProps) {
  const { width = "100%", height, testID, fallbackLocalSource } = fallback;
  const { state, onMainError, onLocalError } = usePictureFallback(fallbackLocalSource, onError);
  const loadable = useLoadable();
  // A given source wins over the address. With neither, or when loadable refuses it, this is
  // undefined: the state stays NONE, so StandIn goes straight to the drawing and onError is not
  // called.
  const picture = loadable(source ?? (uri ? { uri: wholeAddress(uri) } : undefined));
  const imageProps = { defaultSource: loadable(defaultSource), resizeMethod, resizeMode };

  if (state === FallbackState.NONE && picture) {
    return (
      <Image
        {...imageProps}
        {...pictureAccess(fallback)}
        testID={testID}
        source={picture}
        style={[customStyles, { width, height }]}
        onError={onMainError}
      />
    );
  }
  return (
    <StandIn
      {...fallback}
      isLocal={state === FallbackState.LOCAL_SOURCE}
      onLocalError={onLocalError}
      imageProps={imageProps}
      width={width || 0}
      height={height || 0}
      style={customStyles as StyleProp<ViewStyle>}
    />
  );
}
