/*
 * Shows each phone as a card and keeps the store informed of the one in view. The list comes from
 * the store, and a card that becomes visible sends its device back there, where the rest of the
 * dashboard can read it.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { DeviceDetailsContent } from "@quarvel/features/security/account-lock";
import {
  type MsdbDevice,
  selectMsdbDevices,
  setCurrentDeviceDetails,
} from "@quarvel/features/security/state";
import { DeviceImage } from "@quarvel/features/wireless/line";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { BorderRadius, getStylesWithColorsHook, Spacing, shadow } from "@quarvel/ui/theme";
import { View } from "react-native";
import { getOrganizedContentFields } from "./contentFields";

/** The customer's phones. The cards below tell of the one in view. */
export function PhoneCarousel() {
  const devices = useAppSelector(selectMsdbDevices);
  const dispatch = useAppDispatch();
  // The index that comes back counts within itemData, so both must use the same devices array. A
  // single phone gets no page control.
  return (
    <Carousel
      item={PhoneCard}
      itemData={devices}
      onSingleItemVisible={(index) => dispatch(setCurrentDeviceDetails(devices[index]))}
      pageControlOptions={devices.length > 1 ? {} : undefined}
      containerStyle={{ paddingVertical: 36 }}
    />
  );
}

function PhoneCard({ nickName, ctn, deviceDisplayName, imageUrl }: MsdbDevice) {
  const styles = useStyles();
  // Empty when a nickname is there but the number or device name is not. For "Theo", a number and
  // no device name, the second call passes "Theo" as the device name and yields "Theo", then the
  // number. Without a number that is empty too.
  const fields = getOrganizedContentFields(nickName, ctn, deviceDisplayName);
  // A phone without a record of its kind still has a name.
  const shown = fields.length > 0 ? fields : getOrganizedContentFields("", ctn, nickName);
  return (
    <View style={styles.card}>
      <DeviceImage imageUrl={imageUrl} style={styles.picture} />
      <DeviceDetailsContent listOfCardContent={shown} />
    </View>
  );
}

/**
 * A hook, because the border and background take their colours from the theme.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    ...shadow.sm,
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.M,
    // The screen's width less this on each side.
    marginHorizontal: Spacing.M,
    marginVertical: Spacing["2XS"],
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: colors.OUTLINE,
    borderRadius: BorderRadius.L,
    backgroundColor: colors.FLOATING_CARD,
  },
  picture: { width: 72, height: 96 },
}));
