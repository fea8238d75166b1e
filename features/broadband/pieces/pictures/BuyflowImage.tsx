import { useOwnWidth } from "@quarvel/core/utils/hooks";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { type ThemeColorKey, type ThemePalette, useColors } from "@quarvel/ui/theme";
import {
  type DimensionValue,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";

export interface BuyflowImageProps {
  remoteImageUrl?: string;
  width?: DimensionValue;
  height?: number;
  /** In place of width and height: the picture takes the width that there is. */
  aspectRatio?: number;
  remoteImageBackgroundColor?: ThemeColorKey;
  /** Tints a vector picture. */
  remoteImageFillColor?: ThemeColorKey;
  customStyle?: StyleProp<ImageStyle>;
  svgContainerStyle?: StyleProp<ViewStyle>;
  /** Shown when the remote picture is missing or does not load. */
  fallbackLocalSource?: ImageSourcePropType;
  accessibilityLabel?: string;
  resizeMode?: ImageResizeMode;
  onError?: () => void;
}

/** Fails like any other address that does not load, but at once and without a request. */
const NO_PICTURE = "data:,INVALID_URL";

export const createImageDynamicStyleBuilder =
  (backgroundKey?: ThemeColorKey, fillKey?: ThemeColorKey) => (colors: ThemePalette) => ({
    image: {
      backgroundColor: backgroundKey && colors[backgroundKey],
      fillColor: fillKey && colors[fillKey],
    },
  });

/** A picture of the server's in the colours that it names. It never leaves a hole. */
export const BuyflowImage = ({ aspectRatio, ...picture }: BuyflowImageProps) =>
  aspectRatio ? <WidePicture aspectRatio={aspectRatio} {...picture} /> : <Picture {...picture} />;

/** Vector pictures are drawn as such only where their height is known. */
function WidePicture({ aspectRatio, ...picture }: BuyflowImageProps & { aspectRatio: number }) {
  const { view, width, onLayout } = useOwnWidth();
  return (
    <View ref={view} onLayout={onLayout} style={{ width: "100%", aspectRatio }}>
      {width > 0 && <Picture {...picture} width={width} height={width / aspectRatio} />}
    </View>
  );
}

function Picture(props: BuyflowImageProps) {
  const { remoteImageBackgroundColor, remoteImageFillColor, customStyle } = props;
  const { image } = createImageDynamicStyleBuilder(
    remoteImageBackgroundColor,
    remoteImageFillColor,
  )(useColors());
  const sourceUrl = props.remoteImageUrl || NO_PICTURE;
  return (
    <ImageOrSvg
      // Each address gets a try of its own.
      key={sourceUrl}
      sourceUrl={sourceUrl}
      width={props.width as `${number}%`}
      height={props.height}
      customStyles={[
        customStyle,
        image.backgroundColor ? { backgroundColor: image.backgroundColor } : undefined,
      ]}
      containerStyle={props.svgContainerStyle}
      fallbackLocalSource={props.fallbackLocalSource}
      fallbackLocalSourceStyle={customStyle}
      resizeMode={props.resizeMode}
      fill={image.fillColor}
      accessibilityLabel={props.accessibilityLabel}
      importantForAccessibility="no"
      onError={props.onError}
    />
  );
}
