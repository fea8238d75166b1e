/*
 * Chooses between the vector and the bitmap component and hands the props on under the names that
 * each expects. An address ending in "svg", in any case, goes to the vector one if a height is
 * given. All else goes to the bitmap one, with the local source checked on the way.
 */
import { isRecord } from "@quarvel/core/utils/pure";
import { isValidImageSource } from "@quarvel/core/utils/urls";
import type { ImageSourcePropType } from "react-native";
import { ImageSupportFallback, type ImageSupportFallbackProps } from "./ImageSupportFallback";
import { SvgUriSupportFallback, type SvgUriSupportFallbackProps } from "./SvgUriSupportFallback";

type ImageOrSvgProps = Omit<ImageSupportFallbackProps, "uri" | "testID" | "fallBackSvgColor" | "source"> &
  Pick<SvgUriSupportFallbackProps, "fill" | "containerStyle"> & {
    sourceUrl?: string;
    source?: ImageSourcePropType | string;
    testId?: string;
  };

/** A picture of either kind, told by its address. Layouts from the server place it, too. */
export function ImageOrSvg({
  sourceUrl,
  source,
  defaultSource,
  customStyles,
  testId,
  fill,
  containerStyle,
  resizeMethod,
  resizeMode,
  ...rest
}: ImageOrSvgProps) {
  if (!sourceUrl && !defaultSource && !source) return null;
  // The type is checked at run time too, since a value that is not text would fail at toLowerCase
  // below.
  const uri = typeof sourceUrl === "string" ? sourceUrl : undefined;

  // Without a height a vector drawing would fill its whole parent.
  if (uri?.toLowerCase().endsWith("svg") && rest.height) {
    return (
      <SvgUriSupportFallback
        {...rest}
        uri={uri}
        testID={testId}
        style={customStyles as SvgUriSupportFallbackProps["style"]}
        fill={fill}
        containerStyle={containerStyle}
      />
    );
  }
  return (
    <ImageSupportFallback
      {...rest}
      uri={uri}
      source={asSource(source)}
      defaultSource={defaultSource}
      customStyles={customStyles}
      testID={testId}
      resizeMethod={resizeMethod}
      resizeMode={resizeMode}
    />
  );
}

function asSource(source: ImageOrSvgProps["source"]): ImageSourcePropType | undefined {
  // A string is taken as an address and wrapped, as Image expects an object; an empty one counts
  // as no source.
  if (typeof source === "string") return source ? { uri: source } : undefined;
  // An object whose uri is missing or not text, such as a number, is dropped here even if the
  // general check accepts it.
  const hasOddUri = isRecord(source) && typeof source.uri !== "string";
  return isValidImageSource(source) && !hasOddUri ? source : undefined;
}
