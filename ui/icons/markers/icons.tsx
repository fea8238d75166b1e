/*
 * Draws map markers and connection badges as layered SVG shapes and gathers them in one registry
 * object. Each picture is a function wrapped by svgIcon, whose props go on to Picture, and badge
 * is the shared recipe for the discs that differ in glyph, colour and opacity.
 */
import { PICTOGRAM_ACCENT_COLOR, svgIcon } from "@quarvel/ui/icons/frame";
import { type Glyph, GlyphShapes, Picture } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import { Circle, Path, Rect } from "react-native-svg";
import { markers as m } from "./markers.generated";

/**
 * Without isAccent the disc takes the caller's colour. The opacity applies to the disc alone, so
 * the white sign on it stays at full strength. The colour hook sits in badge's inner function
 * because badge itself runs while the module loads.
 */
type Disc = { isAccent?: boolean; opacity?: number };

/** How the device is connected: a disc with a sign on it. */
const badge = (glyph: Glyph, { isAccent = false, opacity }: Disc = {}) =>
  svgIcon((props) => (
    <Picture canvas={40} {...props}>
      <Rect
        width={40}
        height={40}
        rx={20}
        fill={isAccent ? PICTOGRAM_ACCENT_COLOR : props.color}
        fillOpacity={opacity}
      />
      <GlyphShapes glyph={glyph} place={[8, 8, 24]} color={useColors("WHITE")} />
    </Picture>
  ));

/**
 * No shape here reads the caller's colour. The hub is painted last, so it covers the foot of the
 * needle, which starts at the hub's centre (12, 15).
 */
const CustomDownloadSpeed = svgIcon((props) => (
  <Picture canvas={24} {...props}>
    <Circle cx={12} cy={12} r={10} stroke={PICTOGRAM_ACCENT_COLOR} strokeWidth={2.5} />
    <Path
      d="M6.5 13A5.5 5.5 0 0 1 17.5 13M12 15V8.5"
      stroke={PICTOGRAM_ACCENT_COLOR}
      strokeWidth={1.5}
      strokeLinecap="round"
    />
    <Circle cx={12} cy={15} r={1.8} fill={PICTOGRAM_ACCENT_COLOR} />
  </Picture>
));

/**
 * A place of [12, 10, 24] spans 12 to 36 across and 10 to 34 down, which centres the glyph on the
 * disc at (24, 22). Moving the disc means moving the place with it.
 */
const CustomLocationSearchedMarker = svgIcon((props) => (
  <Picture canvas={[48, 53]} {...props}>
    <Circle cx={24} cy={22} r={18} fill={PICTOGRAM_ACCENT_COLOR} stroke="white" strokeWidth={0.75} />
    <GlyphShapes glyph={m.mapPin} place={[12, 10, 24]} color="white" />
  </Picture>
));

/**
 * The stroke straddles the edge, so the white ring runs from radius 8 to 12.
 */
const CustomUserLocationMarker = svgIcon((props) => (
  <Picture canvas={32} {...props}>
    <Circle cx={16} cy={15} r={10} fill={PICTOGRAM_ACCENT_COLOR} stroke="white" strokeWidth={4} />
  </Picture>
));

/** A cell tower that carries the customer's connection right now. */
const CustomCellTowerActivePin = svgIcon((props) => (
  <Picture canvas={[48, 53]} {...props}>
    <Circle cx={24} cy={22} r={21} fill={PICTOGRAM_ACCENT_COLOR} fillOpacity={0.25} />
    <Circle cx={24} cy={22} r={16} fill={PICTOGRAM_ACCENT_COLOR} stroke="white" strokeWidth={1.5} />
    <GlyphShapes glyph={m.cellTower} place={[13, 11, 22]} color="white" />
  </Picture>
));

/** The markers that the pictogram registry holds under their names. */
export const registryEntries = {
  CustomCellTowerActivePin,
  CustomDownloadSpeed,
  CustomLocationSearchedMarker,
  CustomUserLocationMarker,
  CustomWiFi: badge(m.wifiHighBold, { isAccent: true }),
  CustomWirelessOutOfService: badge(m.cellTower, { opacity: 0.4 }),
  CustomWirelessTower: badge(m.cellTower, { isAccent: true }),
  CustomWirelessTowerNotQUARVEL: badge(m.cellTower),
};
