/*
 * Pictures an extender by the best source at hand: a drawing for a model listed in the table,
 * otherwise the server's image, otherwise a general icon. Whichever is chosen stands in one
 * container, which screen readers announce as a single image with the unit's name.
 */
import { ExtenderModel } from "@quarvel/features/home-network/names";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { wifiExtenderIcon } from "@quarvel/ui/icons/home-network";
import { Image, StyleSheet, View } from "react-native";
import Svg, { Circle, Ellipse, Path, Rect } from "react-native-svg";
import { ExtenderCardEnumTestIds as ids } from "./testIds";

/** The cases of the models, on a canvas of 120: each is a rounded box with lights and a grille. */
const EXTENDER_IMAGE: Record<
  ExtenderModel,
  { width: number; height: number; radius: number; lights: number }
> = {
  [ExtenderModel.EXTENDER_4920]: { width: 64, height: 60, radius: 14, lights: 3 },
  [ExtenderModel.EXTENDER_4921]: { width: 64, height: 64, radius: 20, lights: 3 },
  [ExtenderModel.EXTENDER_4971]: { width: 44, height: 76, radius: 12, lights: 1 },
  [ExtenderModel.EXTENDER_4981]: { width: 40, height: 80, radius: 18, lights: 1 },
  [ExtenderModel.EXTENDER_4991]: { width: 52, height: 72, radius: 24, lights: 1 },
};

/**
 * Both are in units of the 120-wide canvas, not of the screen; the Svg scales them to `size`. The
 * cases stand on GROUND, and a taller one rises further from it.
 */
const CENTRE = 60;
const GROUND = 98;

interface ExtenderImageProps {
  model?: string;
  name: string;
  /** The server's picture, for a model that the app does not know. */
  imageUrl?: string;
  /**
   * The drawing and the server's image take the full size, the icon three quarters of it: 120 at
   * the default of 160.
   */
  size?: number;
}

export function ExtenderImage({ model, name, imageUrl, size = 160 }: ExtenderImageProps) {
  const iconColor = useColors("iconNeutral");
  // Searching the enum's values keeps an unknown string from indexing the table, and narrows the
  // type for the lookup.
  const known = Object.values(ExtenderModel).find((one) => one === model);
  return (
    <View
      testID={known ? ids.imageContainer : ids.wifiIconContainer}
      accessible
      role="img"
      aria-label={name}
      style={[styles.place, { height: size }]}
    >
      {known && <ExtenderDrawing {...EXTENDER_IMAGE[known]} size={size} />}
      {!known && imageUrl && (
        <Image source={{ uri: imageUrl }} resizeMode="contain" style={{ width: size, height: size }} />
      )}
      {!known && !imageUrl && wifiExtenderIcon(iconColor, undefined, size * 0.75)}
    </View>
  );
}

function ExtenderDrawing({
  width,
  height,
  radius,
  lights,
  size,
}: (typeof EXTENDER_IMAGE)[ExtenderModel] & { size: number }) {
  const colors = useColors();
  // A case 60 high starts at 38 and has its lights at 58; one 80 high starts at 18, with its
  // lights at 38.
  const top = GROUND - height;
  // Three strokes from x 51 to 69, at y 86, 81 and 76. They are measured from the ground, so they
  // sit equally high on each model.
  const grille = [12, 17, 22].map((up) => `M${CENTRE - 9} ${GROUND - up}h18`).join("");
  // The lights are spread around the centre, 9 apart: three stand at x 51, 60 and 69, a single one
  // at 60.
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120">
      <Circle cx={CENTRE} cy={CENTRE} r={58} fill={colors.iconContainedBackplate} />
      <Ellipse cx={CENTRE} cy={GROUND} rx={width / 2} ry={3} fill={colors.uiContainersStroke} />
      <Rect
        x={CENTRE - width / 2}
        y={top}
        width={width}
        height={height}
        rx={radius}
        fill={colors.uiContainersNested}
        stroke={colors.iconNeutral}
        strokeWidth={1.25}
      />
      <Path d={grille} stroke={colors.iconNeutralSubtle} strokeWidth={1.25} strokeLinecap="round" />
      {Array.from({ length: lights }, (_, index) => (
        <Circle
          key={index}
          cx={CENTRE + (index - (lights - 1) / 2) * 9}
          cy={top + 20}
          r={2.5}
          fill={colors.surfaceActive}
        />
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({ place: { alignItems: "center", justifyContent: "center" } });
