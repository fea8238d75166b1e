/*
 * Builds the logo as SVG text from two theme colours and draws it at a default size that callers
 * may change.
 */
import { useColors } from "@quarvel/ui/theme";
import { type SvgProps, SvgXml } from "react-native-svg";

/**
 * The viewBox matches the default 168 by 32, so one unit is one point until a caller resizes it.
 * The white stroke must follow the filled shape, since later paths are painted on top.
 */
const vexlonLogoSvgXml = (ink: string, accent: string) => `<svg viewBox="0 0 168 32" fill="none">
  <path fill="${accent}" d="M14 1 27 6v10c0 8-5 12.5-13 15.5C6 28.5 1 24 1 16V6Z"/>
  <path stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="m8 12 6 10 6-10"/>
  <g stroke="${ink}" stroke-width="3.2" stroke-linecap="round" stroke-linejoin="round">
    <path d="m42 7 7 18 7-18M77 7H66v18h11M66 16h9.5M86 7l13 18M99 7 86 25M109 7v18h10M149 25V7l13 18V7"/>
    <circle cx="132" cy="16" r="9"/>
  </g>
</svg>`;

/** The security add-on's name as its maker writes it. */
export function VexlonLogo(props: SvgProps) {
  // The xml prop stands after the spread, so callers can override the size and the label but not
  // the drawing.
  const { HIGH_EMPHASIS, ALWAYS_QUARVEL_BLUE } = useColors();
  return (
    <SvgXml
      width={168}
      height={32}
      accessibilityLabel="Vexlon"
      {...props}
      xml={vexlonLogoSvgXml(HIGH_EMPHASIS, ALWAYS_QUARVEL_BLUE)}
    />
  );
}
