/*
 * Builds an SVG string around the fill colour and renders it, with a theme colour as the fallback.
 */
import { useColors } from "@quarvel/ui/theme";
import { SvgXml } from "react-native-svg";

export const ellipse = (fill: string) =>
  `<svg viewBox="0 0 326 218" xmlns="http://www.w3.org/2000/svg"><path d="M302 54c31 42 31 101-9 131-42 32-104 35-163 31C72 212 17 196 4 146-10 92 27 38 82 14c53-23 173-28 220 40Z" fill="${fill}"/></svg>`;

interface EllipseProps {
  width?: number;
  height?: number;
  fill?: string;
}

/** The soft shape behind the tutorial's pictures. */
export function Ellipse({ width = 326, height = 218, fill }: EllipseProps) {
  const { ALWAYS_QUARVEL_BLUE_100 } = useColors();
  return (
    <SvgXml
      testID="ellipseSvg"
      xml={ellipse(fill ?? ALWAYS_QUARVEL_BLUE_100)}
      width={width}
      height={height}
      aria-hidden
    />
  );
}
