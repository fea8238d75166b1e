/*
 * Draws icons that need more than a single glyph and gathers them with plain glyph icons and the
 * map icons in one record. Each hand-made icon spreads the caller's properties onto its Picture
 * after the defaults, so the caller's values win there. What `color` changes differs from icon to
 * icon: some paint with it, others use the palette or fixed colours. The map icons are spread
 * first, so an entry of the same name listed after them would replace one.
 */
import { glyphIcon as icon, svgIcon } from "@quarvel/ui/icons/frame";
import { GlyphShapes, Picture } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import { Circle, Path, Rect } from "react-native-svg";
import { custom as c } from "./custom.generated";
import { mapIcons } from "./mapIcons";

/**
 * The glyph fills the whole canvas and takes the reversed emphasis colour from the palette, so a
 * caller's `color` doesn't reach it.
 */
const CustomRepeat = svgIcon((props) => (
  <Picture canvas={16} {...props}>
    <GlyphShapes glyph={c.repeat} place={[0, 0, 16]} color={useColors("HIGH_EMPHASIS_REV")} />
  </Picture>
));

/**
 * A vertical dashed line, 2 on and 2 off, which gives ten dashes over 40 units. It runs at x = 1
 * with a width of 1, so it covers 0.5 to 1.5 and isn't cut by the canvas of 2. Its colour is fixed
 * and stays the same in dark mode.
 */
const CustomDivider = svgIcon((props) => (
  <Picture canvas={[2, 40]} {...props}>
    <Path d="M1 0V40" stroke="#1D2329" strokeOpacity={0.4} strokeWidth={1} strokeDasharray="2 2" />
  </Picture>
));

/** A pin with its surroundings. */
const CustomPinpointArea = svgIcon((props) => (
  <Picture canvas={24} {...props}>
    <Path
      d="M12 15.5C12 15.5 16 11.6 16 8A4 4 0 0 0 8 8C8 11.6 12 15.5 12 15.5ZM13.5 8A1.5 1.5 0 1 1 10.5 8A1.5 1.5 0 1 1 13.5 8ZM17.8 5.6A9 9 0 1 1 6.2 5.6"
      stroke={props.color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Picture>
));

/**
 * The cloud's outline is open at the bottom, and the gap holds an arrow up at x = 9.5 and an arrow
 * down at x = 14.5. All of it is one path, so one set of stroke settings serves the whole drawing.
 */
const CustomCongestion = svgIcon((props) => (
  <Picture canvas={[24, 25]} {...props}>
    <Path
      d="M6 16.5A4.5 4.5 0 0 1 5.5 7.6A7 7 0 0 1 19 8.9A4 4 0 0 1 18.5 16.5M9.5 22V13M7 15.5L9.5 13L12 15.5M14.5 13V22M12 19.5L14.5 22L17 19.5"
      stroke={props.color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Picture>
));

/**
 * Outline and lights share one palette colour, so a caller's `color` has no effect on them. The
 * three lights sit at y = 17 to 18.5, inside the body that reaches from 14 to 21.5; moving the
 * body means moving them too.
 */
const CustomRouter = svgIcon((props) => {
  const color = useColors("HIGH_EMPHASIS");
  return (
    <Picture canvas={25} {...props}>
      <Path
        d="M4.5 14H20.5A1.5 1.5 0 0 1 22 15.5V20A1.5 1.5 0 0 1 20.5 21.5H4.5A1.5 1.5 0 0 1 3 20V15.5A1.5 1.5 0 0 1 4.5 14ZM7 14V9M4.6 6.8A3.4 3.4 0 0 1 9.4 6.8M2.5 4.6A6.4 6.4 0 0 1 11.5 4.6"
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      {[6, 9, 12].map((x) => (
        <Rect key={x} x={x} y={17} width={1.5} height={1.5} fill={color} />
      ))}
    </Picture>
  );
});

/**
 * The hub lies at (25, 25), the middle of the canvas, so turning the whole icon about its centre
 * swings the needle around the hub. Unturned, it points left, and its round cap reaches the edge:
 * 2 - 4 / 2 = 0.
 */
const Needle = svgIcon((props) => (
  <Picture canvas={50} {...props}>
    <Path d="M2 25H25" stroke={props.color} strokeWidth={4} strokeLinecap="round" />
    <Circle cx={25} cy={25} r={5} fill={props.color} />
  </Picture>
));

/**
 * The disc keeps its green in both schemes; the caller's `color` paints the tick alone.
 */
const Selected = svgIcon((props) => (
  <Picture canvas={24} {...props}>
    <Circle cx={12} cy={12} r={12} fill="#5CAC1B" />
    <Path
      d="M7 12.5L10.5 16L17 9"
      stroke={props.color}
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Picture>
));

/**
 * The radius leaves room for half the stroke: 11.25 + 0.75 = 12. The ring is therefore as large as
 * the disc of Selected, and switching between the two doesn't change the outer size.
 */
const UnSelected = svgIcon((props) => (
  <Picture canvas={24} {...props}>
    <Circle cx={12} cy={12} r={11.25} stroke={props.color} strokeOpacity={0.65} strokeWidth={1.5} />
  </Picture>
));

/** Stretches to its box, as no other icon does. */
const PhoneCase = svgIcon((props) => (
  <Picture canvas={34} defaultSize={["100%", 21]} preserveAspectRatio="none" {...props}>
    <Path
      d="M6 1H28A5 5 0 0 1 33 6V28A5 5 0 0 1 28 33H6A5 5 0 0 1 1 28V6A5 5 0 0 1 6 1ZM6 7H13"
      stroke={props.color}
      strokeWidth={1.5}
      strokeLinecap="round"
    />
  </Picture>
));

/**
 * The fixed blue steps in when the colour that arrives is missing or empty.
 */
const ReceptionIcon24 = svgIcon((props) => (
  <Picture canvas={24} {...props}>
    <GlyphShapes glyph={c.signalBars} place={[0, 0, 24]} color={props.color || "#00388F"} />
  </Picture>
));

/** The icons that the registry holds under their names. */
export const registryEntries = {
  ...mapIcons,
  Cloud: icon(c.cloud, { canvas: 16 }),
  CustomCongestion,
  CustomDivider,
  CustomPinpointArea,
  CustomRepeat,
  CustomRouter,
  Download: icon(c.download, { canvas: 16 }),
  GameController: icon(c.gameController, { canvas: 16 }),
  GlobesIcon: icon(c.globe, { canvas: 24 }),
  Hd: icon(c.highDefinition, { canvas: 16 }),
  Link: icon(c.link),
  Needle,
  PhoneCase,
  PlayAudio: icon(c.musicNotes, { canvas: 16 }),
  ReceptionIcon24,
  Selected,
  UnSelected,
  Video4K: icon(c.fourK, { canvas: 16 }),
  VideoCamera: icon(c.videoCamera, { canvas: 16 }),
};
