/*
 * Changes which devices share their location, on a single page. It fills ChoiceSheet with an
 * information card, the device list and a Save button, while useDeviceChoice compares the toggles
 * with what is saved and sends the result. A successful save or a confirmed close calls onClose;
 * onHidden follows when the sheet has gone.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { isSharing } from "../devices";
import type { DeviceLocation, LocationLabels } from "../records";
import type { LocationCardData } from "../state";
import { text } from "../texts";
import { ChoiceSheet } from "./ChoiceSheet";
import { DeviceSelection } from "./DeviceSelection";
import { useDeviceChoice } from "./useDeviceChoice";

interface SettingsSheetProps {
  locations: LocationCardData;
  isVisible: boolean;
  onClose(): void;
  /**
   * Runs after ChoiceSheet has reset the choice, so the owner can rely on no toggles being left
   * over.
   */
  onHidden(): void;
}

/** A suspended line cannot begin to share; stopping is always possible. */
const isLocked = (device: DeviceLocation) => !!device.properties.isSuspended && !isSharing(device);

/**
 * The lock looks at the device as it is stored, not at its toggle. A suspended line that was
 * switched off here can therefore be switched on again until that is saved; afterwards it is
 * locked.
 */
export function SettingsSheet({ locations, isVisible, onClose, onHidden }: SettingsSheetProps) {
  const page = "locationSettingsPage";
  const { labels } = locations;
  const choice = useDeviceChoice(locations, { page, below: "expandedLocationPage", onClose });
  // Any difference opens Save, also an empty choice: with one saved device, switching it off
  // leaves chosen empty and isChanged true, and saving stops all sharing. After a failed save the
  // button stays open even if the toggles match the devices shown.
  return (
    <ChoiceSheet
      page={page}
      {...{ isVisible, choice, labels }}
      headerText={text("locations.settings")}
      onModalHide={onHidden}
      button={
        <Button
          label={text("locations.choice.save")}
          disabled={!choice.isChanged}
          showSpinner={choice.state === "sending"}
          onPress={choice.save}
        />
      }
    >
      <SelectionInfoCard {...labels} />
      <DeviceSelection {...{ locations, choice, isLocked }} />
    </ChoiceSheet>
  );
}

function SelectionInfoCard({ locationSettingsInfo, locationSettingsBody }: LocationLabels) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <MyQuarvelIcons.InformationCircleFilled size={IconSize._MD} colorKey="iconInfo" />
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={locationSettingsInfo} customStyle={styles.title} />
        <Text styleName="bodySmRegular" text={locationSettingsBody} />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    ...BoxShadow.shadowSm,
    flexDirection: "row",
    gap: Space.sm,
    padding: Space.md,
    borderRadius: BorderRadius._12,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNestedGray,
  },
  words: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
}));
