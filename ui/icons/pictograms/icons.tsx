/*
 * Turns shapes into icon components and gathers them in one table. `pictogram` paints line, soft
 * area and accent in separate colours, while `plainPictogram` uses the icon's colour throughout;
 * the handshake and the map marker are composed by hand. The table is built when the module loads,
 * and in a browser a shape read then may still be a `Later`: reading it fetches nothing, since the
 * fetch waits for a subscriber.
 */
import { useColors as useDesignColors } from "@quarvel/ui/design-system/tokens";
import { PICTOGRAM_ACCENT_COLOR, svgIcon } from "@quarvel/ui/icons/frame";
import { type PictogramShape, PictogramShapes, shapes as s } from "@quarvel/ui/icons/pictogram-shapes";
import { GlyphShapes, Picture, type Size } from "@quarvel/ui/icons/picture";
import { colorToken } from "@quarvel/ui/theme";
import { Path } from "react-native-svg";

/**
 * What a pictogram may change: its accent, its coordinate space and the size it is drawn at when
 * the caller gives none.
 */
type Look = { accentColor?: string; canvas?: Size; defaultSize?: Size };

/** Lines in the icon's colour; the detail that tells what the thing does keeps the brand's. */
function pictogram(shape: PictogramShape, look: Look = {}) {
  // The shape keeps its 96 square even on another canvas: with [96, 97] it is still scaled by 96 /
  // 256 = 0.375, and the extra unit stays empty below it. A missing `defaultSize` goes on as
  // undefined, so that `Picture` falls back to the canvas.
  const { accentColor = PICTOGRAM_ACCENT_COLOR, canvas = 96, defaultSize } = look;
  // The palette hook must stay inside this callback, which runs while the icon draws; in
  // `pictogram` itself it would run at module load.
  return svgIcon((props) => (
    <Picture canvas={canvas} defaultSize={defaultSize} {...props}>
      <PictogramShapes
        shape={shape}
        place={[0, 0, 96]}
        color={props.color}
        toneColor={useDesignColors("ilQuarvelBlue300")}
        accentColor={accentColor}
      />
    </Picture>
  ));
}

/** All in the icon's colour, the soft area too. */
const plainPictogram = (shape: PictogramShape) =>
  svgIcon((props) => (
    <Picture canvas={96} {...props}>
      <PictogramShapes
        shape={shape}
        place={[0, 0, 96]}
        color={props.color}
        toneColor={props.color ?? "none"}
        toneOpacity={0.12}
      />
    </Picture>
  ));

/**
 * The accent of the entries that do not keep the default one.
 */
const BRIGHT_BLUE = "#009FDB";

/** Its lines are always dark, so both hands are filled. */
const Handshake = svgIcon((props) => (
  <Picture canvas={96} {...props}>
    <GlyphShapes glyph={s.handsTogether} place={[0, 0, 96]} color={useDesignColors("ilQuarvelBlue300")} />
    <PictogramShapes
      shape={s.handshake}
      place={[0, 0, 96]}
      color={colorToken.colorGray800}
      toneColor={PICTOGRAM_ACCENT_COLOR}
    />
  </Picture>
));

/**
 * Brings its own paint and ignores the icon's colour. The house comes after the pin so that it
 * lies on top; its place spans 11 to 37 across, centred on 24 like the pin.
 */
const HomeMapMarker = svgIcon((props) => (
  <Picture canvas={[48, 56]} {...props}>
    <Path
      d="M24 54C24 54 44 37 44 22A20 20 0 0 0 4 22C4 37 24 54 24 54Z"
      fill={PICTOGRAM_ACCENT_COLOR}
      stroke="white"
      strokeWidth={0.75}
    />
    <GlyphShapes glyph={s.houseFill} place={[11, 8, 26]} color="white" />
  </Picture>
));

/** The pictograms that the registry holds under their names. */
export const registryEntries = {
  AlphanumericOne: pictogram(s.one),
  AlphanumericThree: pictogram(s.three),
  AlphanumericTwo: pictogram(s.two),
  BatteryCharging: plainPictogram(s.battery),
  CompassCircle: plainPictogram(s.compass),
  ConnectedHome: pictogram(s.connectedHome),
  Devices: pictogram(s.devices),
  Download: pictogram(s.download, { accentColor: BRIGHT_BLUE }),
  ExternalSpeaker: pictogram(s.speaker),
  GameController: pictogram(s.gamePad),
  GlobalNetwork: pictogram(s.globalNetwork),
  Handshake,
  HomeMapMarker,
  Integrated: pictogram(s.integrated, { accentColor: BRIGHT_BLUE, canvas: [96, 97] }),
  Laptop: pictogram(s.laptop),
  LightsOn: pictogram(s.lightbulb),
  MobileTower: pictogram(s.mobileTower),
  Person: pictogram(s.person),
  PhonePlans: plainPictogram(s.phonePlans),
  PinpointArea: pictogram(s.pinArea),
  Printer: pictogram(s.printer),
  Router: pictogram(s.router),
  Smartphone: pictogram(s.smartphone),
  Smartwatch: pictogram(s.smartwatch),
  Tablet: pictogram(s.tablet),
  TV: pictogram(s.tv),
  VideoCamera: pictogram(s.videoCamera),
  Wifi: pictogram(s.wifi, { defaultSize: [96, 97] }),
};
