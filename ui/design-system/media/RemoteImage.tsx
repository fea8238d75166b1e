import { useLoadable } from "@quarvel/ui/library/images/sources";
import { type ReactNode, useEffect, useState } from "react";
import {
  type AccessibilityRole,
  Image,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
} from "react-native";
import { isSvg } from "./imageSource";
import { RemoteDrawing } from "./RemoteDrawing";
import { wholeAddress } from "./wholeAddress";

export type RemoteImageProps = {
  /** An empty address counts as a failed image. */
  uri: string;
  /** Drawn instead of an image that failed. */
  fallback?: ReactNode;
  onLoadError?: () => void;
  onLoadEnd?: () => void;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageProps["resizeMode"];
  /** For vector images. */
  fillColor?: string;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  testID?: string;
};

/** An image from an address, raster or vector. Each new address gets a fresh try. */
export function RemoteImage(props: RemoteImageProps) {
  return <Attempt key={props.uri} {...props} />;
}

function Attempt({
  uri,
  fallback = null,
  onLoadError,
  onLoadEnd,
  style,
  resizeMode,
  fillColor,
  accessibilityLabel,
  accessibilityRole,
  testID,
}: RemoteImageProps) {
  const loadable = useLoadable();
  const [hasFailed, setHasFailed] = useState(!uri || !loadable(uri));

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once per failure, not per new callback.
  useEffect(() => {
    if (hasFailed) onLoadError?.();
  }, [hasFailed]);

  if (hasFailed) return fallback;
  // A picture without a name is decoration: screen readers pass it by.
  const rest = accessibilityLabel ? { accessibilityLabel, accessibilityRole, testID } : { testID };
  if (!isSvg({ uri })) {
    return (
      <Image
        {...rest}
        source={{ uri: wholeAddress(uri) }}
        style={style}
        resizeMode={resizeMode}
        onError={() => setHasFailed(true)}
        onLoadEnd={onLoadEnd}
      />
    );
  }
  return (
    <RemoteDrawing
      {...rest}
      uri={uri}
      style={style}
      fill={fillColor}
      onError={() => setHasFailed(true)}
      onLoad={onLoadEnd}
    />
  );
}
