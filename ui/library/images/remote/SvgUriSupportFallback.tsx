import { RemoteDrawing } from "@quarvel/ui/design-system/media";
import { useLoadable } from "@quarvel/ui/library/images/sources";
import { memo } from "react";
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { pictureAccess } from "./pictureAccess";
import { type FallbackProps, StandIn } from "./StandIn";
import { FallbackState, usePictureFallback } from "./usePictureFallback";

export type SvgUriSupportFallbackProps = FallbackProps & {
  /** Without an address the not-found drawing shows at once. */
  uri?: string;
  style?: StyleProp<ViewStyle>;
  /** Tints the drawing. */
  fill?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onLoad?: () => void;
};

/** A vector drawing from an address that never leaves a hole. */
export function SvgUriSupportFallback({
  uri,
  style,
  fill,
  containerStyle,
  onLoad,
  onError,
  ...fallback
}: SvgUriSupportFallbackProps) {
  const { width = "100%", height, testID, fallbackLocalSource, accessibilityLabel } = fallback;
  const { state, onMainError, onLocalError } = usePictureFallback(fallbackLocalSource, onError);
  const loadable = useLoadable();

  if (state === FallbackState.NONE && uri && loadable(uri)) {
    return (
      <View style={containerStyle} testID={testID && `${testID}_view`}>
        <RemoteDrawing
          {...pictureAccess(fallback)}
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
  return (
    <StandIn
      {...fallback}
      isLocal={state === FallbackState.LOCAL_SOURCE}
      onLocalError={onLocalError}
      width={width}
      style={style}
    />
  );
}

/** For icons in lists, which are drawn again with the same properties all the time. */
export const SvgUriSupportFallbackMemoized = memo(SvgUriSupportFallback);
