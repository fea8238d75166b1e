/*
 * Makes the single icons of the design system, along three routes: a ready outline goes through
 * glyphIcon, a few hand-drawn shapes stand in a Picture, or a factory fixes part of a drawing and
 * returns a component. Where svgIcon is used, it settles the colour first and the drawing then
 * decides whether to use props.color; many drawings here keep colours of their own instead.
 * Coordinates are in canvas units, and the caller's props are spread after the canvas.
 */
import { IconSize, useColors, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { drawn, outlines as o } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, type IconProps, Picture, placeOn } from "@quarvel/ui/icons/picture";
import type { StyleProp, ViewStyle } from "react-native";
import { Circle, Path, Rect } from "react-native-svg";
import { glyphIcon as icon, svgIcon } from "./svgIcon";

/**
 * Without rules an outline gets glyphIcon's canvas of 32, which is also its size when the caller
 * gives none, and it is painted in the settled colour: a fill from the caller does not repaint it.
 */
export const ArrowRightSvg = icon(o.arrowRight);
export const BatteryChargingIconSvg = icon(o.batteryCharging);
export const BatteryFullIconSvg = icon(o.batteryFullBar);
export const BatteryLowIconSvg = icon(o.batteryLowBar);
/**
 * With "fillElseColor" a fill from the caller wins, and the settled colour serves when there is
 * none. The canvas of 16 makes the icon 16 by 16 by default.
 */
export const CheckIconSvg = icon(o.checkBold, { canvas: 16, paint: "fillElseColor" });
export const ChevronRightSvg = icon(drawn.caretRightThin, { canvas: 16 });
export const CloseIconSvg = icon(o.smallX);
export const ColorFillCheckedCircleSvg = icon(o.checkCircle);
export const CustomChevronRightSvg = icon(o.caretRightBold);
export const DollarCircledSvg = icon(o.dollarSeal);
export const EmailIconSvg = icon(o.envelopeSimple, { canvas: 28 });
/**
 * With "fill" it is the caller's fill that paints the sign, even when a colour is given beside it.
 */
export const ExclamationTriangleSvg = icon(o.warningFill, { canvas: 64, paint: "fill" });
export const GearIconSvg = icon(o.gear);
export const LocationIconSvg = icon(o.navigationArrow, { canvas: 24 });
export const MapIconSvg = icon(o.mapTrifold);
export const MinusIconSvg = icon(o.minusBold, { paint: "fillElseColor" });
export const PersonCircleSvg = icon(o.userCircle, { canvas: 24 });
export const PhoneTradeInSvg = icon(o.phoneDollar);
export const SmartphoneIconSvg = icon(o.deviceMobileSpeaker);
/**
 * The canvas is 24 wide and 28 high, yet size={24} still gives a square box of 24 by 24.
 */
export const SyncSvg = icon(o.arrowsClockwise, { canvas: [24, 28] });
export const TrashIconSvg = icon(o.trash, { canvas: 28 });
export const UpwardsGraphSvg = icon(o.trendUp);

/**
 * The radius of 2 fills the canvas of 4 from edge to edge, so an outline around the dot would be
 * cut off.
 */
export const EllipseIconSvg = svgIcon((props) => (
  <Picture canvas={4} {...props}>
    <Circle cx={2} cy={2} r={2} fill={props.color} />
  </Picture>
));

// The bells and the restart arrow stand on pictures and ribbons, which look the same in both schemes.
export const BellSvg = svgIcon((props) => (
  <Picture canvas={24} {...props}>
    <GlyphShapes glyph={o.bell} place={placeOn(24)} color="white" />
  </Picture>
));

/**
 * The dot comes after the bell and so lies over it. It spans 17.5 to 25.5 across and 2.5 to 10.5
 * down, which keeps it inside the canvas of 28.
 */
export const BellIndicatorSvg = svgIcon((props) => (
  <Picture canvas={28} {...props}>
    <GlyphShapes glyph={drawn.bellIndicator} place={placeOn(28)} color="white" />
    <Circle cx={21.5} cy={6.5} r={4} fill="#80F3E7" />
  </Picture>
));

/**
 * One path holds both parts: a large arc that runs counter-clockwise, then the arrow head, a
 * corner with its point at 45, 19 near the start of the arc.
 */
export const RestartSvg = svgIcon((props) => (
  <Picture canvas={54} {...props}>
    <Path
      d="M43.5 18.5A19 19 0 1 0 46 27M45 8V19H34"
      stroke="#78828C"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Picture>
));

/**
 * The bar and the dot must follow the triangle, which would otherwise cover them. The bar ends at
 * y 14 and the dot begins at 16.4, which leaves the gap of the exclamation mark.
 */
export const WarningTriangleFS = svgIcon((props) => (
  <Picture canvas={24} {...props}>
    <Path
      d="M10.7 3.5L2 18.6A1.5 1.5 0 0 0 3.3 20.9H20.7A1.5 1.5 0 0 0 22 18.6L13.3 3.5A1.5 1.5 0 0 0 10.7 3.5Z"
      fill="#F7DD1A"
      stroke="#1D2329"
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
    <Rect
      x={11.4}
      y={8.6}
      width={1.2}
      height={5.4}
      rx={0.6}
      fill="black"
      stroke="#1D2329"
      strokeWidth={0.6}
    />
    <Circle cx={12} cy={17.2} r={0.8} fill="black" stroke="#1D2329" strokeWidth={0.4} />
  </Picture>
));

/** What stands on a payment card: its own colours follow the scheme, the caller only sizes it. */
function cardMark(lettering: string, isSolid = false) {
  // The props come after defaultSize, so a size from the caller replaces the large default.
  return svgIcon((props) => {
    // The two colours arrive in the order of the keys. A solid card has a neutral ground with
    // inverse lettering, any other the reverse; the border is neutral in both cases, so a card
    // with an inverse ground still shows its edge.
    const [neutral, inverse] = useColors("iconNeutral", "iconInverseNeutral");
    return (
      <Picture canvas={32} defaultSize={IconSize._LG} {...props}>
        <Rect
          x={1.5}
          y={6.5}
          width={29}
          height={19}
          rx={3}
          fill={isSolid ? neutral : inverse}
          stroke={neutral}
        />
        <Path
          d={lettering}
          stroke={isSolid ? inverse : neutral}
          strokeWidth={1.4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Picture>
    );
  });
}

/**
 * The lettering is made of strokes, not text, so it needs no font. Its coordinates must stay
 * inside the card, which runs from 1.5 to 30.5 across and from 6.5 to 25.5 down.
 */
export const IconCCAmexSvg = cardMark(
  "M5 19L7.25 13L9.5 19M5.8 17H8.7M11.5 19V13L14 16.5L16.5 13V19M22 13H18.8V19H22M18.8 16H21.6M24 13L27.5 19M27.5 13L24 19",
);
export const IconCCVisaSvg = cardMark(
  "M5.5 13L8 19L10.5 13M13 13V19M19 13.6C18 12.8 15.6 12.8 15.6 14.4C15.6 16.4 19.2 15.6 19.2 17.6C19.2 19.2 16.6 19.2 15.5 18.3M21.5 19L24 13L26.5 19M22.4 17H25.6",
  true,
);
/**
 * Two circles of radius 4.7 with centres at 13.2 and 18.8 overlap between 14.1 and 17.9. Each is
 * drawn as two half arcs, because an SVG arc that ends where it starts draws nothing.
 */
export const MasterCardIcon = cardMark(
  "M8.5 16a4.7 4.7 0 1 0 9.4 0a4.7 4.7 0 1 0 -9.4 0M14.1 16a4.7 4.7 0 1 0 9.4 0a4.7 4.7 0 1 0 -9.4 0",
);
/** Paying with the phone's wallet. */
export const WalletIconSvg = cardMark(
  "M7 19V13H9.4C11.8 13 11.8 16.6 9.4 16.6H7M12.8 19L15.3 13L17.8 19M13.7 17H16.9M20 13L22.5 16.3L25 13M22.5 16.3V19",
);
export const ClickToPayIconSvg = cardMark("M13 12H9.5V20H13M14 13L17 16L14 19M19 13L22 16L19 19");

/** A trust seal: its colours are its own. */
export function NortonSecuredIconSvg(props: IconProps) {
  // This is a plain component without svgIcon, so no palette is consulted and the props go
  // straight to the picture. The shield's side of 32 at offset 4 leaves 4 units above and below it
  // on the canvas of 40.
  return (
    <Picture canvas={[88, 40]} {...props}>
      <Rect x={0.5} y={0.5} width={87} height={39} rx={6} fill="#FFFFFF" stroke="#C4CFD6" />
      <GlyphShapes glyph={o.shieldCheckFill} place={[4, 4, 32]} color="#0F7A4D" />
      <Path d="M42 14H78M42 21H70M42 28H74" stroke="#435560" strokeWidth={3} strokeLinecap="round" />
    </Picture>
  );
}

/**
 * The corner radius of 16 is half the height, which rounds the ends into a pill. The gauge, 26
 * high from y 3, ends at 29 and so stands centred.
 */
const measuredBy = (ground: string, dial: string) =>
  svgIcon((props) => (
    <Picture canvas={[88, 32]} {...props}>
      <Rect width={88} height={32} rx={16} fill={ground} />
      <GlyphShapes glyph={o.gauge} place={[8, 3, 26]} color={dial} />
      <Path d="M42 13H76M42 20H66" stroke={dial} strokeWidth={3} strokeLinecap="round" />
    </Picture>
  ));

/**
 * Both variants are made once, when the module loads. Making them during a render would give React
 * a new component type each time, and it would mount the mark afresh.
 */
const SpeedTestPoweredLight = measuredBy("#E9EFF2", "#263843");
const SpeedTestPoweredDark = measuredBy("#263842", "#DCE6EC");

/** The mark of the provider whose engine measures the speed. */
export function SpeedTestPoweredIcon({ size, color }: Pick<IconProps, "size" | "color">) {
  const Mark = useIsDarkMode() ? SpeedTestPoweredDark : SpeedTestPoweredLight;
  return <Mark size={size} color={color} />;
}

type CardCodeProps = { style?: StyleProp<ViewStyle> };

/** Where a card carries its security code: three digits on the back, four on the front. */
function cardWithCode(digits: number, isBack: boolean) {
  // The factory runs at module load and the returned component at render, which is where the
  // colour hook has to be called.
  return function CardWithCode({ style }: CardCodeProps) {
    const colors = useColors();
    // The frame leaves 8 units before the first dot's centre and after the last. Three digits give
    // a width of 3 * 8 + 8 = 32, so the frame runs from 84 to 116 with dots at 92, 100 and 108;
    // four give 40, from 80 to 120. Changing the step of 8 means changing the dots below as well.
    const code = { x: isBack ? 84 : 80, y: isBack ? 38 : 22, width: digits * 8 + 8 };
    return (
      <Picture canvas={[136, 88]} style={style}>
        <Rect
          x={1}
          y={1}
          width={134}
          height={86}
          rx={8}
          fill={colors.uiContainersNested}
          stroke={colors.iconNeutral}
          strokeWidth={2}
        />
        {isBack ? (
          <>
            <Rect x={2} y={14} width={132} height={14} fill={colors.iconNeutral} />
            <Rect x={12} y={38} width={68} height={16} rx={2} fill={colors.grays300} />
          </>
        ) : (
          <>
            <Rect x={14} y={22} width={22} height={16} rx={3} fill={colors.ilQuarvelBlue300} />
            <Path
              d="M14 54H38M46 54H70M78 54H102M14 70H58"
              stroke={colors.iconNeutralSubtle}
              strokeWidth={4}
              strokeLinecap="round"
            />
          </>
        )}
        <Rect {...code} height={16} rx={8} stroke={colors.iconUrgent} strokeWidth={2} />
        {Array.from({ length: digits }, (_, i) => (
          <Circle key={i} cx={code.x + 8 + i * 8} cy={code.y + 8} r={2.4} fill={colors.iconNeutral} />
        ))}
      </Picture>
    );
  };
}

export const Ccv3DigitSvg = cardWithCode(3, true);
export const Ccv4DigitSvg = cardWithCode(4, false);

/** A road sign with an arrow that turns right. */
export const DirectionsIconSvg = svgIcon((props) => (
  <Picture canvas={[16, 16]} {...props}>
    <Path
      fill={props.color}
      fillRule="evenodd"
      d="M7.3.3a1 1 0 0 1 1.4 0l7 7a1 1 0 0 1 0 1.4l-7 7a1 1 0 0 1-1.4 0l-7-7a1 1 0 0 1 0-1.4ZM8 1.1 1.1 8 8 14.9 14.9 8ZM9 5l2.4 2.2L9 9.4V7.7H6.3V10.5H5.2V7.4a.8.8 0 0 1 .8-.8H9Z"
    />
  </Picture>
));
