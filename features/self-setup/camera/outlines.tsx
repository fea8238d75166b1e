/*
 * Draws the equipment outlines that lie over the camera picture, and the face of the shutter
 * button. An overlay type is looked up in a map of path data, and one component draws whichever
 * outline it finds.
 */
import Svg, { Circle, Path } from "react-native-svg";
import { CameraOverlayType } from "../document/vocabulary";

/**
 * Width and height set both the drawn size and the view box, so one path unit is one layout unit.
 * A path must stay inside them.
 */
interface Outline {
  width: number;
  height: number;
  path: string;
}

/**
 * The top edge lies at 3 because the stroke of 5 reaches 2.5 to either side and would be cut off
 * at 0.
 */
const OutlineONTSlim: Outline = {
  width: 214,
  height: 289,
  path: "M34 3h146q20 0 21 20l10 230q1 21-20 21h-60v12H83v-12H23q-21 0-20-21L13 23q1-20 21-20Z M58 32h98q10 0 10 10v30q0 10-10 10H58q-10 0-10-10V42q0-10 10-10Z",
};

/**
 * The round part is two half circles of radius 12, 24 across and 24 back, so the whole drawing
 * fits in one path.
 */
const OutlineRG320Front: Outline = {
  width: 232,
  height: 458,
  path: "M56 3h120q38 0 40 38l13 376q1 38-37 38H40q-38 0-37-38L16 41q2-38 40-38Z M104 360a12 12 0 1 0 24 0 12 12 0 1 0-24 0",
};

const OutlineONTEthernet: Outline = {
  width: 289,
  height: 190,
  path: "M27 3h235q24 0 24 24v136q0 24-24 24H27q-24 0-24-24V27Q3 3 27 3Z M44 112h56v34H86v10H58v-10H44Z M214 134a14 14 0 1 0 28 0 14 14 0 1 0-28 0 M48 44h12m20 0h12m20 0h12",
};

const OutlineFiberJack010: Outline = {
  width: 190,
  height: 270,
  path: "M23 3h144q20 0 20 20v186q0 20-20 20H23q-20 0-20-20V23Q3 3 23 3Z M75 229v38h40v-38 M55 105a40 40 0 1 0 80 0 40 40 0 1 0-80 0",
};

/**
 * The key type admits undefined, so a step without an overlay type can be looked up without a
 * check.
 */
const OUTLINES = new Map<string | undefined, Outline>([
  [CameraOverlayType.ONT_ETHERNET, OutlineONTEthernet],
  [CameraOverlayType.ONT_SLIM, OutlineONTSlim],
  [CameraOverlayType.FIBERJACK_010, OutlineFiberJack010],
  [CameraOverlayType.FRONTRG_320, OutlineRG320Front],
]);

/** Where the equipment belongs in the picture. Nothing for equipment without a drawing. */
export function EquipmentOutline({ overlayType }: { overlayType: string | undefined }) {
  const outline = OUTLINES.get(overlayType);
  if (!outline) return null;
  const { width, height, path } = outline;
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Path
        d={path}
        fill="none"
        stroke="white"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * The radii 40 and 35 leave a grey ring of 5 around the coloured disc. Presses are handled by the
 * element around it.
 */
export function IphoneCameraButton({ color }: { color: string }) {
  return (
    <Svg width={80} height={80} viewBox="0 0 80 80">
      <Circle cx={40} cy={40} r={40} fill="#858585" />
      <Circle cx={40} cy={40} r={35} fill={color} />
    </Svg>
  );
}
