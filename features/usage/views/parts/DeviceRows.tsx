/*
 * Lists devices with an icon, a name and the amount used, and lengthens the list by button
 * presses. How many rows show is local state, so it starts over when the list is mounted again.
 * The order is the caller's: nothing is sorted here, and the first few are simply the first in the
 * array.
 */
import { DevicesIconType } from "@quarvel/features/home-network/cards";
import { type DeviceUsageItem, sizeText } from "@quarvel/features/usage/calculations";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
  useIsDarkMode,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { text } from "../texts";

/**
 * Also where the list returns to when it is folded, and the length up to which no button is drawn.
 */
const SHOWN_AT_FIRST = 5;
/** A home may have hundreds. */
const SHOWN_BY_A_PRESS = 20;

/** Devices with what each has used: the first few, and more on request. */
export function DeviceRows({ devices }: { devices: DeviceUsageItem[] }) {
  const styles = useStyles();
  const iconColor = useColors("fixedIconsInverseNeutral");
  const backgroundColor = useColors(useIsDarkMode() ? "fixedBrandBlue" : "fixedBrandCobalt");
  const isTextLarge = useIsTextLarge();
  const [shown, setShown] = useState(SHOWN_AT_FIRST);
  // What the next press would add. With 48 devices the list goes from 5 to 25 to 45, then more is
  // 3 and it reaches 48. After that more is 0 and the button folds the list back to 5. If the list
  // has become shorter than shown, more is negative and the button also offers to fold.
  const more = Math.min(devices.length - shown, SHOWN_BY_A_PRESS);
  // Each row is one accessible element, so a screen reader takes name and amount together. A
  // device with an empty name gets the label for unknown ones.
  return (
    <View>
      {devices.slice(0, shown).map(({ deviceId, name, type, total }, index) => (
        <View key={deviceId} accessible style={[styles.row, index > 0 && styles.parted]}>
          <View style={[styles.tile, { backgroundColor }]}>
            <DevicesIconType
              deviceGroup={type}
              deviceIconColor={iconColor}
              width={IconSize._SM}
              height={IconSize._SM}
            />
          </View>
          <View style={[styles.words, !isTextLarge && styles.beside]}>
            <Text
              styleName="bodySmMedium"
              text={name || text("dataUsage.unknownDevice")}
              customStyle={styles.name}
            />
            <Text styleName="bodySmRegular" text={sizeText(total)} />
          </View>
        </View>
      ))}
      {devices.length > SHOWN_AT_FIRST && (
        <Button
          variant="frameless"
          label={more > 0 ? text("dataUsage.viewMore", { more }) : text("dataUsage.viewLess")}
          onPress={() => setShown(more > 0 ? shown + more : SHOWN_AT_FIRST)}
        />
      )}
    </View>
  );
}

/**
 * With normal text the name shrinks so that the amount keeps its place beside it. With large text
 * the beside style is dropped and the two stand one under the other.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.xs },
  parted: { borderTopWidth: BorderWidth.md, borderColor: colors.uiGenericStrokeOpaque },
  tile: { padding: Space.xs, borderRadius: BorderRadius._8 },
  words: { flex: 1 },
  beside: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: Space.sm },
  name: { flexShrink: 1, color: colors.textHeading },
}));
