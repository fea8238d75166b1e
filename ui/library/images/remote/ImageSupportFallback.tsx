import {
  type DimensionValue,
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { type PictureAccessProps, pictureAccess } from "./pictureAccess";
import { SvgNotFoundIcon } from "./SvgNotFoundIcon";
import { FallbackState, usePictureFallback } from "./usePictureFallback";

export type ImageSupportFallbackProps = PictureAccessProps &
  Pick<ImageProps, "defaultSource" | "resizeMethod" | "resizeMode"> & {
    uri?: string;
    /** Drawn in place of the address. */
    source?: ImageSourcePropType;
    width?: number | `${number}%`;
    height?: number;
    customStyles?: StyleProp<ImageStyle>;
    testID?: string;
    fallBackSvgColor?: string;
    /** Drawn once the image has failed. */
    fallbackLocalSource?: ImageSourcePropType;
    fallbackLocalSourceStyle?: StyleProp<ImageStyle>;
    /** Called when the image fails, not when its stand-in does. */
    onError?: () => void;
  };

/** A raster image that never leaves a hole: a local picture, and at last a drawing, stand in for it. */
export function ImageSupportFallback({
  uri,
  source,
  defaultSource,
  resizeMethod,
  resizeMode,
  width = "100%",
  height,
  customStyles,
  testID,
  fallBackSvgColor,
  fallbackLocalSource,
  fallbackLocalSourceStyle,
  importantForAccessibility,
  accessibilityLabel,
  onError,
}: ImageSupportFallbackProps) {
  const { state, onMainError, onLocalError } = usePictureFallback(fallbackLocalSource, onError);
  const size: { width: DimensionValue; height?: number } = { width, height };
  const common = {
    defaultSource,
    resizeMethod,
    resizeMode,
    ...pictureAccess({ importantForAccessibility, accessibilityLabel }),
  };

  if (state === FallbackState.NONE && (uri || source)) {
    return (
      <Image
        {...common}
        testID={testID}
        source={source ?? { uri }}
        style={[customStyles, size]}
        onError={onMainError}
      />
    );
  }
  if (state === FallbackState.LOCAL_SOURCE && fallbackLocalSource) {
    return (
      <Image
        key="local"
        {...common}
        source={fallbackLocalSource}
        style={[fallbackLocalSourceStyle, size]}
        onError={onLocalError}
      />
    );
  }
  return (
    <SvgNotFoundIcon
      height={height || 0}
      width={width || 0}
      style={customStyles as StyleProp<ViewStyle>}
      testID={testID}
      overrideColor={fallBackSvgColor}
    />
  );
}
