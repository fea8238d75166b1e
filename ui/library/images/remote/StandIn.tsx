import { useLoadable } from "@quarvel/ui/library/images/sources";
import {
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { type PictureAccessProps, pictureAccess } from "./pictureAccess";
import { SvgNotFoundIcon } from "./SvgNotFoundIcon";

/** What every remote picture takes for the case that it cannot be shown. */
export type FallbackProps = PictureAccessProps & {
  width?: number | `${number}%`;
  height?: number;
  testID?: string;
  fallBackSvgColor?: string;
  /** Drawn once the picture has failed. */
  fallbackLocalSource?: ImageSourcePropType;
  fallbackLocalSourceStyle?: StyleProp<ImageStyle>;
  /** Called when the picture fails, not when its stand-in does. */
  onError?: () => void;
};

type StandInProps = Omit<FallbackProps, "onError"> & {
  /** Whether the local picture has its turn. */
  isLocal: boolean;
  onLocalError: () => void;
  /** Of the not-found drawing. */
  style?: StyleProp<ViewStyle>;
  imageProps?: Pick<ImageProps, "defaultSource" | "resizeMethod" | "resizeMode">;
};

/** A local picture, and at last a drawing, in the place of a picture that failed. */
export function StandIn({
  isLocal,
  onLocalError,
  style,
  imageProps,
  width,
  height,
  testID,
  fallBackSvgColor,
  fallbackLocalSource,
  fallbackLocalSourceStyle,
  ...access
}: StandInProps) {
  const loadable = useLoadable();
  if (isLocal && loadable(fallbackLocalSource)) {
    return (
      <Image
        {...imageProps}
        {...pictureAccess(access)}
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
