import { RemoteDrawing } from "@quarvel/ui/design-system/media";
import { memo } from "react";
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { type PictureAccessProps, pictureAccess } from "./pictureAccess";
import { SvgNotFoundIcon } from "./SvgNotFoundIcon";
import { FallbackState, usePictureFallback } from "./usePictureFallback";

export type SvgUriSupportFallbackProps = PictureAccessProps & {
  /** Without an address the not-found drawing shows at once. */
  uri?: string;
  width?: number | `${number}%`;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** Tints the drawing. */
  fill?: string;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  fallBackSvgColor?: string;
  /** Drawn once the drawing has failed. */
  fallbackLocalSource?: ImageSourcePropType;
  fallbackLocalSourceStyle?: StyleProp<ImageStyle>;
  onLoad?: () => void;
  /** Called when the drawing fails, not when its stand-in does. */
  onError?: () => void;
};

/** A vector drawing from an address that never leaves a hole. */
export function SvgUriSupportFallback({
  uri,
  width = "100%",
  height,
  style,
  fill,
  containerStyle,
  testID,
  fallBackSvgColor,
  fallbackLocalSource,
  fallbackLocalSourceStyle,
  importantForAccessibility,
  accessibilityLabel,
  onLoad,
  onError,
}: SvgUriSupportFallbackProps) {
  const { state, onMainError, onLocalError } = usePictureFallback(fallbackLocalSource, onError);
  const access = pictureAccess({ importantForAccessibility, accessibilityLabel });

  if (state === FallbackState.NONE && uri) {
    return (
      <View style={containerStyle} testID={testID && `${testID}_view`}>
        <RemoteDrawing
          {...access}
          role={accessibilityLabel ? "img" : undefined}
          uri={uri}
          testID={testID}
          fill={fill}
          style={[{ width, height }, style as StyleProp<ImageStyle>]}
          onLoad={onLoad}
          onError={onMainError}
        />
      </View>
    );
  }
  if (state === FallbackState.LOCAL_SOURCE && fallbackLocalSource) {
    return (
      <Image
        key="local"
        {...access}
        source={fallbackLocalSource}
        style={[fallbackLocalSourceStyle, { width, height }]}
        onError={onLocalError}
      />
    );
  }
  return (
    <SvgNotFoundIcon
      height={height}
      width={width}
      style={style}
      testID={testID}
      overrideColor={fallBackSvgColor}
    />
  );
}

/** For icons in lists, which are drawn again with the same properties all the time. */
export const SvgUriSupportFallbackMemoized = memo(SvgUriSupportFallback);
