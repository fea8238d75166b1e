/*
 * Builds the not-found drawing as SVG text and shows it through SvgText in the theme's grey or a
 * given colour. The three outlines are joined into one path, so the even-odd rule decides for them
 * together what is filled.
 */
import { type Length, SvgText } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";

/**
 * The second outline lies 1.5 units inside the first, and even-odd leaves the space between as a
 * rim. Shapes inside the opening are filled again.
 */
const FRAME =
  "M2 0h14a2 2 0 0 1 2 2v10.250a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2V2a2 2 0 0 1 2-2Zm0 1.500a.5.5 0 0 0-.5.5v10.250a.5.5 0 0 0 .5.5h14a.5.5 0 0 0 .5-.5V2a.5.5 0 0 0-.5-.5Z";
const SUN = "M4.5 3.300a1.2 1.2 0 1 0 0 2.400a1.2 1.2 0 0 0 0-2.400Z";
const MOUNTAINS = "M1.5 10.6 6.2 7.2 8.6 9l3.3-3.6 4.6 4.200v2L12 7.5 8.8 11 6.2 9.1 1.5 12.500Z";

/**
 * Only undefined leaves the attribute out; a length of 0 is written as width="0".
 */
const sized = (name: string, length?: Length) => (length === undefined ? "" : ` ${name}="${length}"`);

/** The drawing that stands for a picture which cannot be shown. */
export const svgNotFoundXML = (height?: Length, width?: Length, fillColor?: string): string =>
  `<?xml version="1.0" encoding="UTF-8"?><svg xmlns="http://www.w3.org/2000/svg"${sized("width", width)}${sized("height", height)} viewBox="0 0 18 15" fill="none"><path fill-rule="evenodd" fill="${fillColor}" d="${FRAME}${SUN}${MOUNTAINS}"/></svg>`;

type SvgNotFoundIconProps = {
  height?: Length;
  width?: Length;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  overrideColor?: string;
};

export function SvgNotFoundIcon({ height, width, style, testID = "", overrideColor }: SvgNotFoundIconProps) {
  const { GRAY_800 } = useColors();
  return (
    <SvgText
      xml={svgNotFoundXML(height, width, overrideColor || GRAY_800)}
      style={style}
      testID={`${testID}_not_found_image`}
    />
  );
}
