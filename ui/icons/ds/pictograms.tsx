/*
 * Builds the table of two-tone pictograms on a canvas of 96. A shape goes through a small factory
 * that yields a component: its lines take the colour that svgIcon settles from the caller's props,
 * while its tone comes from the palette and the scheme. The finished table is what the lookup by
 * name searches, so its keys are the names that callers and server data have to use. One entry is
 * drawn apart, because it stands on a coloured ground and keeps its own colours.
 */
import { useAppearance, useColors } from "@quarvel/ui/design-system/tokens";
import { type PictogramShape, PictogramShapes, shapes as s } from "@quarvel/ui/icons/pictogram-shapes";
import { iconTable, Picture } from "@quarvel/ui/icons/picture";
import { Rect } from "react-native-svg";
import { svgIcon } from "./svgIcon";

/**
 * Runs once for each entry that calls it, at module load. Two names may share a shape, as One and
 * PictogramOne do; they look the same but are separate components.
 */
const pictogram = (shape: PictogramShape) =>
  svgIcon((props) => {
    // Palette and scheme are read at render, in one call, so the tone's colour and its opacity
    // change together when the scheme does.
    const { colors, isDarkMode } = useAppearance();
    return (
      <Picture canvas={96} {...props}>
        <PictogramShapes
          shape={shape}
          place={[0, 0, 96]}
          color={props.color}
          toneColor={colors.ilQuarvelBlue300}
          // Lines are light in the dark scheme: on the full blue a numeral or a check mark would drown.
          toneOpacity={isDarkMode ? 0.4 : 1}
        />
      </Picture>
    );
  });

/** The security app's mark, on its own ground. */
const VexlonBlueBackground = svgIcon((props) => {
  // The caller's colour is not used here: ground and lines come from these two keys, in this
  // order. The ground has to be drawn before the shield, or it would hide it. The shield's side of
  // 64 at offset 16 leaves 16 units on every side of the 96, and its tone is the line colour at a
  // fifth of its strength.
  const [ground, line] = useColors("fixedBrandCobalt", "fixedGraysWhite");
  return (
    <Picture canvas={96} {...props}>
      <Rect width={96} height={96} rx={20} fill={ground} />
      <PictogramShapes
        shape={s.shield}
        place={[16, 16, 64]}
        color={line}
        toneColor={line}
        toneOpacity={0.2}
      />
    </Picture>
  );
});

/** The pictograms of the design system by name. */
export const MyQuarvelPictograms = iconTable({
  BatteryCharging: pictogram(s.battery),
  Bell: pictogram(s.bell),
  Bill: pictogram(s.receipt),
  Box: pictogram(s.box),
  Calendar: pictogram(s.calendar),
  CheckCircle: pictogram(s.check),
  Clock: pictogram(s.clock),
  CompassCircle: pictogram(s.compass),
  ConnectedHome: pictogram(s.connectedHome),
  ConnectionLost: pictogram(s.plugs),
  Devices: pictogram(s.devices),
  Devices2: pictogram(s.laptopPhone),
  Download: pictogram(s.download),
  Earbuds: pictogram(s.earbuds),
  ExclamationCircle: pictogram(s.exclamationCircle),
  ExclamationTriangle: pictogram(s.exclamationTriangle),
  ExternalSpeaker: pictogram(s.speaker),
  GameController: pictogram(s.gamePad),
  GeneralSecurity: pictogram(s.shield),
  Gift: pictogram(s.gift),
  GlobalNetwork: pictogram(s.globalNetwork),
  Handshake: pictogram(s.handshake),
  HighMeter: pictogram(s.gauge),
  Hiker: pictogram(s.hiker),
  Inbox: pictogram(s.tray),
  InformationCircle: pictogram(s.information),
  Integrated: pictogram(s.integrated),
  Internet: pictogram(s.globe),
  Laptop: pictogram(s.laptop),
  LightsOn: pictogram(s.lightbulb),
  Message: pictogram(s.message),
  MobileTower: pictogram(s.mobileTower),
  One: pictogram(s.one),
  Payment: pictogram(s.payment),
  PaymentBank: pictogram(s.bank),
  PaymentContactUs: pictogram(s.headset),
  Person: pictogram(s.person),
  PhonePlans: pictogram(s.phonePlans),
  PictogramOne: pictogram(s.one),
  PictogramThree: pictogram(s.three),
  PictogramTwo: pictogram(s.two),
  PinpointArea: pictogram(s.pinArea),
  Printer: pictogram(s.printer),
  RetailStore: pictogram(s.store),
  Router: pictogram(s.router),
  Search: pictogram(s.magnifier),
  ShoppingBag: pictogram(s.shoppingBag),
  Smartphone: pictogram(s.smartphone),
  Smartwatch: pictogram(s.smartwatch),
  Tablet: pictogram(s.tablet),
  Three: pictogram(s.three),
  ThumbsUp: pictogram(s.thumbsUp),
  Truck: pictogram(s.truck),
  TV: pictogram(s.tv),
  Two: pictogram(s.two),
  Vexlon: pictogram(s.shield),
  VexlonBlueBackground,
  VideoCamera: pictogram(s.videoCamera),
  Wifi: pictogram(s.wifi),
  WifiOff: pictogram(s.wifiOff),
});

/**
 * Derived from the table, so adding or removing an entry changes the type too. The lookup by name
 * accepts any string, so this type guards only the code that asks for it.
 */
export type PictogramName = keyof typeof MyQuarvelPictograms;
