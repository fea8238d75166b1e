/*
 * Draws the network map's icons: the recentre button, the Wi-Fi and wireless quality marks, and a
 * few discs with a glyph. Three factories turn a handful of settings into components, so the
 * variants differ only in the arguments given in the closing record. Those settings are fixed when
 * the module loads, while palette colours and the caller's `color` are read on each render. A
 * quality mark whose faint or arc colour is left out takes the caller's instead.
 */
import { svgIcon } from "@quarvel/ui/icons/frame";
import { GlyphShapes, Picture } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import { Circle, Path, Rect } from "react-native-svg";
import { custom as c } from "./custom.generated";

/**
 * These bypass the palette, so a quality keeps its colour in light and dark mode.
 */
const GREEN = "#3DAB3F";
const ORANGE = "#FF8500";
const RED = "#C70032";

/**
 * Without `color` the ring takes HIGH_EMPHASIS and the arrow the caller's colour. The strike has
 * no such fallback, so a button with `isStruck` must also give a `color`, as the denied form does
 * with RED.
 */
type MapButton = { arrow: string; hasRing?: boolean; isStruck?: boolean; color?: string };

/** The map's button that brings the customer's place to the middle. */
const recenter = ({ arrow, hasRing, isStruck, color }: MapButton) =>
  svgIcon((props) => {
    // With dark mode the disc turns dark, and the ring light.
    const [disc, ring] = useColors("WHITE", "HIGH_EMPHASIS");
    // Later shapes cover earlier ones, so the strike comes last, over the arrow. The ring's radius
    // plus half its stroke, 19.25 + 0.75, is 20, which keeps it flush with the edge of the disc.
    return (
      <Picture canvas={40} {...props}>
        <Circle cx={20} cy={20} r={20} fill={disc} />
        {hasRing && <Circle cx={20} cy={20} r={19.25} stroke={color ?? ring} strokeWidth={1.5} />}
        <GlyphShapes glyph={arrow} place={[8, 8, 24]} color={color ?? props.color} />
        {isStruck && <Path d="M11 11L29 29" stroke={color} strokeWidth={1.5} strokeLinecap="round" />}
      </Picture>
    );
  });

/**
 * How one part of a mark is painted. Without `opacity` it is solid; the good Wi-Fi mark relies on
 * that by giving colours alone.
 */
type Lit = { color?: string; opacity?: number };

/**
 * Both arcs are symmetric about x = 18, where the dot stands: 4 + 32 and 10.2 + 25.8 both make 36,
 * the width of the canvas. The path texts also serve as React keys, so they must differ.
 */
const OUTER_ARC = "M4 13.5A19.8 19.8 0 0 1 32 13.5";
const INNER_ARC = "M10.2 20.2A11 11 0 0 1 25.8 20.2";

/** The better the Wi-Fi, the more of its parts are solid. */
const wifiQuality = (dot: Lit, inner: Lit, outer: Lit) =>
  svgIcon((props) => (
    <Picture canvas={[36, 32]} {...props}>
      {[
        { arc: OUTER_ARC, lit: outer },
        { arc: INNER_ARC, lit: inner },
      ].map(({ arc, lit }) => (
        <Path
          key={arc}
          d={arc}
          stroke={lit.color ?? props.color}
          strokeOpacity={lit.opacity}
          strokeWidth={5}
        />
      ))}
      <Circle cx={18} cy={27} r={3.5} fill={dot.color ?? props.color} fillOpacity={dot.opacity} />
    </Picture>
  ));

/**
 * Indexes from the shortest bar to the tallest; place and height follow from them. Bar 0 starts at
 * x = 3, y = 21 and is 7 high, bar 3 at x = 24, y = 3 and is 25 high, so all of them end at y =
 * 28. With `lit` at 2, bars 0 and 1 are drawn again in the lit colour; at 0 the second layer is
 * empty. The good form lights none and gives its first layer no opacity, which leaves four solid
 * green bars.
 */
const BARS = [0, 1, 2, 3];

/** Four bars, faint, with the lit ones over them. */
const wirelessQuality = (faint: Lit, lit = 0, litColor?: string) =>
  svgIcon((props) => (
    <Picture canvas={32} {...props}>
      {[
        { bars: BARS, color: faint.color ?? props.color, opacity: faint.opacity },
        { bars: BARS.slice(0, lit), color: litColor, opacity: 1 },
      ].map(({ bars, color, opacity }) =>
        bars.map((bar) => (
          <Rect
            key={`${bar} ${opacity}`}
            x={3 + bar * 7}
            y={21 - bar * 6}
            width={5}
            height={7 + bar * 6}
            rx={1}
            fill={color}
            fillOpacity={opacity}
          />
        )),
      )}
    </Picture>
  ));

/**
 * The glyph is centred on the disc, not on the canvas: 13 + 22 / 2 = 24 and 11 + 22 / 2 = 22 are
 * the circle's centre. `testID` follows the spread and so stays fixed.
 */
const CustomWifiPin = svgIcon((props) => {
  const white = useColors("WHITE");
  return (
    <Picture canvas={[48, 53]} {...props} testID="CustomWifiPin_testID">
      <Circle cx={24} cy={22} r={18} fill={props.color} stroke={white} strokeWidth={1} />
      <GlyphShapes glyph={c.wifiHighBold} place={[13, 11, 22]} color={white} />
    </Picture>
  );
});

/**
 * Disc and glyph both come from the palette and change together with the scheme; the caller's
 * `color` isn't used. The canvas is 41 high, hence the half units: 8.5 + 24 / 2 = 20.5.
 */
const CustomWifiModalTray = svgIcon((props) => {
  const [white, highEmphasis] = useColors("WHITE", "HIGH_EMPHASIS");
  return (
    <Picture canvas={[40, 41]} {...props}>
      <Circle cx={20} cy={20.5} r={20} fill={highEmphasis} />
      <GlyphShapes glyph={c.wifiHighBold} place={[8, 8.5, 24]} color={white} />
    </Picture>
  );
});

/**
 * Here the caller's `color` fills the disc, and the tower on it takes the palette's WHITE.
 */
const CustomWirelessTower = svgIcon((props) => (
  <Picture canvas={40} {...props}>
    <Circle cx={20} cy={20} r={20} fill={props.color} />
    <GlyphShapes glyph={c.cellTower} place={[8, 8, 24]} color={useColors("WHITE")} />
  </Picture>
));

/** What the network map draws; the quality of a connection arrives as one of these names. */
export const mapIcons = {
  CustomRecenterLocationDenied: recenter({ arrow: c.arrow, hasRing: true, isStruck: true, color: RED }),
  CustomRecenterLocationOffline: recenter({ arrow: c.arrow }),
  CustomRecenterLocationPermitted: recenter({ arrow: c.arrowSolid, hasRing: true }),
  CustomWifiModalTray,
  CustomWiFiNetworkFair: wifiQuality({ color: ORANGE }, { color: ORANGE }, { color: ORANGE, opacity: 0.3 }),
  CustomWiFiNetworkGood: wifiQuality({ color: GREEN }, { color: GREEN }, { color: GREEN }),
  CustomWiFiNetworkNotAvailable: wifiQuality({ opacity: 0.4 }, { opacity: 0.4 }, { opacity: 0.4 }),
  CustomWiFiNetworkWeak: wifiQuality(
    { color: RED },
    { color: RED, opacity: 0.2 },
    { color: RED, opacity: 0.2 },
  ),
  CustomWifiPin,
  CustomWirelessFair: wirelessQuality({ color: "#EA712F", opacity: 0.4 }, 2, ORANGE),
  CustomWirelessGood: wirelessQuality({ color: GREEN }),
  CustomWirelessNotAvailable: wirelessQuality({ opacity: 0.4 }),
  CustomWirelessTower,
  CustomWirelessUnstable: wirelessQuality({ color: RED, opacity: 0.4 }),
  CustomWirelessWeak: wirelessQuality({ color: RED, opacity: 0.4 }, 1, RED),
};
