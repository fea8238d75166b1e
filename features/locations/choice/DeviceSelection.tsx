/*
 * Lists the devices that can be shared, each with a picture, its name and a toggle. It keeps no
 * state of its own: a toggle is on when the device's ctn is in choice.chosen, a press goes to
 * choice.choose, and the changed list comes back with the next render. Both sheets draw it, and
 * the settings sheet adds a rule for locking single toggles.
 */
import { getFormattedUSPhoneNumber } from "@quarvel/core/utils/pure";
import { cardSurface } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { View } from "react-native";
import { nameOf } from "../devices";
import type { DeviceLocation } from "../records";
import type { LocationCardData } from "../state";
import { text } from "../texts";
import type { DeviceChoice } from "./useDeviceChoice";

interface DeviceSelectionProps {
  locations: LocationCardData;
  choice: DeviceChoice;
  /**
   * Without it no device is locked, and the toggles are disabled only while a save is being sent.
   */
  isLocked?(device: DeviceLocation): boolean;
}

export function DeviceSelection({
  locations: { consentDevicesList, labels },
  choice,
  isLocked,
}: DeviceSelectionProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  return (
    <View style={styles.list}>
      {consentDevicesList.map((device, index) => {
        // The ctn is both the key of the row and the name under which the choice remembers a
        // toggle, so two devices with the same ctn would switch together.
        const { ctn, lineNickname, deviceName, isCurrentDevice, isSuspended, imageUrl } = device.properties;
        // A nickname becomes the heading and moves the device name to a line of its own; without
        // one the device name is the heading already and isn't repeated. Dividers belong to rows
        // after the first, so three devices get two. Large text takes the room of the picture.
        return (
          <View key={ctn} style={[styles.row, index > 0 && styles.divided]}>
            {!isTextLarge && <Picture imageUrl={imageUrl} />}
            <View style={styles.words}>
              <Text styleName="headingXsMedium" text={nameOf(device)} customStyle={styles.name} />
              {Boolean(lineNickname) && <Text styleName="bodyXsMedium" text={deviceName} />}
              <Text
                styleName="bodyXsRegular"
                text={isCurrentDevice ? labels.thisDevice : getFormattedUSPhoneNumber(ctn, false)}
              />
              {isSuspended && <Text styleName="bodyXsRegular" text={text("locations.choice.suspended")} />}
            </View>
            <Toggle
              accessibilityLabel={text("locations.choice.toggle", { name: nameOf(device) })}
              value={choice.chosen.includes(ctn)}
              disabled={choice.state === "sending" || isLocked?.(device)}
              onValueChange={(isOn) => choice.choose(ctn, isOn)}
            />
          </View>
        );
      })}
    </View>
  );
}

/**
 * A missing or empty address gives the phone icon in the same size, so the names stay aligned from
 * row to row.
 */
const Picture = ({ imageUrl }: { imageUrl?: string }) =>
  imageUrl ? (
    <ImageOrSvg sourceUrl={imageUrl} width={IconSize._4XL} height={IconSize._4XL} resizeMode="contain" />
  ) : (
    <MyQuarvelIcons.Smartphone size={IconSize._4XL} colorKey="uiButtonsPrimaryBg" />
  );

/**
 * Rows have a least height rather than a fixed one, so they can grow with more lines or larger
 * text.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  list: {
    ...cardSurface(colors),
    backgroundColor: colors.uiListBackplate,
  },
  row: { minHeight: 113, flexDirection: "row", alignItems: "center", gap: Space.sm, padding: Space.md },
  divided: { borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
  words: { flex: 1, gap: Space._3Xs },
  name: { color: colors.textHeading },
}));
