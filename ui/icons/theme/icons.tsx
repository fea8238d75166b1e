/*
 * Gathers the entries of four registries and adds glyph icons and a composed pin under the names
 * that callers ask for. The entries written out here come after the spread ones, so they win where
 * a name occurs twice. The lookup by name reads the finished table.
 */
import { registryEntries as chevrons } from "@quarvel/ui/icons/chevrons";
import { registryEntries as custom } from "@quarvel/ui/icons/custom";
import { glyphIcon as icon, svgIcon } from "@quarvel/ui/icons/frame";
import { registryEntries as outlineA } from "@quarvel/ui/icons/outline-a";
import { registryEntries as outlineB } from "@quarvel/ui/icons/outline-b";
import { outlines as o } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, iconTable, Picture } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import { Circle } from "react-native-svg";

/**
 * Only the circle follows the caller's colour; its edge and the tower in it stay white. Without
 * its stroke the circle spans 6 to 42 across and 4 to 40 down, which leaves 13 units of the canvas
 * free below it.
 */
const CustomCellTowerPin = svgIcon((props) => {
  const white = useColors("WHITE");
  return (
    <Picture canvas={[48, 53]} {...props}>
      <Circle cx={24} cy={22} r={18} fill={props.color} stroke={white} strokeWidth={1} />
      <GlyphShapes glyph={o.cellTower} place={[13, 11, 22]} color={white} />
    </Picture>
  );
});

/** The older theme's icons by name. */
export const MyQuarvelIcons = iconTable({
  ...outlineA,
  ...outlineB,
  ...custom,
  ...chevrons,
  ArrowRight: icon(o.arrowRight),
  CheckCircleFilled: icon(o.checkCircleFill),
  Checkmark: icon(o.check),
  ChevronDown: icon(o.caretDown),
  ChevronLeft: icon(o.caretLeft),
  CustomCellTowerPin,
  ExclamationCircleFilled: icon(o.warningCircleFill),
  ExclamationTriangleFilled: icon(o.warningFill),
  HandShake: icon(o.handshake),
  HighMeter: icon(o.gauge),
  InformationCircleFilled: icon(o.infoFill),
  Internet: icon(o.globeSimple),
  Message4: icon(o.chatDots),
  MobileTower: icon(o.cellTower),
  Pinpoint: icon(o.mapPin),
  Search: icon(o.magnifyingGlass),
  WirelessNetwork: icon(o.signalBars),
});

/**
 * Follows the table's keys, so a new entry widens the type by itself and a removed one breaks its
 * typed users at compile time.
 */
export type ThemeIconName = keyof typeof MyQuarvelIcons;
