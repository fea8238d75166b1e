/*
 * Shows a phone's picture beside its name, with color and capacity underneath.
 * `getDeviceHeaderDetails` puts the words together, and the address from `getDeviceIconUrl`
 * decides which of three kinds of picture is drawn. All three fill the same square, so the words
 * start at the same place whichever it is.
 */
import { getDeviceIconUrl } from "@quarvel/core/utils/urls";
import { outlines } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { ImageSupportFallback, SvgUriSupportFallback } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { getDeviceHeaderDetails } from "./deviceHeader";

interface DeviceDetailsCardProps {
  selectedDeviceIconSource?: string;
  selectedCapacity?: string;
  Color?: string;
  model?: string;
  manufacturer?: string;
}

/** Reminds the customer which phone a step is about. */
export function DeviceDetailsCard({
  selectedDeviceIconSource,
  selectedCapacity,
  Color,
  model,
  manufacturer,
}: DeviceDetailsCardProps) {
  const styles = useStyles();
  // The arguments go by position: maker, model, color, capacity. All are strings, so the compiler
  // wouldn't notice two that are swapped.
  const { deviceName, deviceParameters } = getDeviceHeaderDetails(
    manufacturer,
    model,
    Color,
    selectedCapacity,
  );
  // `accessible` makes the row one element for screen readers. The parameters are trimmed because
  // a missing part leaves its spaces behind: "Harbor  " is shown as "Harbor".
  return (
    <View accessible style={styles.row}>
      <WirelessPlanDeviceIcon selectedDeviceIconSource={selectedDeviceIconSource} />
      <View style={styles.words}>
        <TextWithStyle styleName="bodyMedium" numberOfLines={1} text={deviceName} customStyle={styles.name} />
        <TextWithStyle
          styleName="bodySmRegular"
          text={deviceParameters.trim()}
          customStyle={styles.parameters}
        />
      </View>
    </View>
  );
}

/**
 * Draws a placeholder when there is no address, a vector drawing when it ends in ".svg", and a
 * remote image for the rest.
 */
export function WirelessPlanDeviceIcon({ selectedDeviceIconSource }: { selectedDeviceIconSource?: string }) {
  const styles = useStyles();
  const uri = getDeviceIconUrl(selectedDeviceIconSource);
  if (!uri)
    return (
      <View style={styles.drawing}>
        <DeviceIconPlaceholder />
      </View>
    );
  // An image takes up the whole square itself, without the grey tile that the other two kinds are
  // centred on.
  if (!uri.endsWith(".svg"))
    return (
      <ImageSupportFallback
        testID="CategoryFastImageTestID"
        uri={uri}
        width={SIDE}
        height={SIDE}
        resizeMode="contain"
      />
    );
  return (
    <View style={styles.drawing}>
      <SvgUriSupportFallback uri={uri} width={DRAWING_SIDE} height={DRAWING_SIDE} fill="black" />
    </View>
  );
}

export function DeviceIconPlaceholder() {
  const { GRAY_800 } = useColors();
  return (
    <Picture canvas={DRAWING_SIDE}>
      <GlyphShapes glyph={outlines.deviceMobile} place={placeOn(DRAWING_SIDE)} color={GRAY_800} />
    </Picture>
  );
}

/**
 * The picture's square and the drawing inside it: (48 - 32) / 2 leaves 8 on each side. `SIDE` also
 * sizes the tile in the styles, which keeps images and drawings equally large.
 */
const SIDE = 48;
const DRAWING_SIDE = 32;

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.M },
  words: { flex: 1 },
  name: { color: colors.HIGH_EMPHASIS },
  parameters: { color: colors.MEDIUM_EMPHASIS },
  drawing: {
    width: SIDE,
    height: SIDE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.S,
    backgroundColor: colors.GRAY_200,
  },
}));
