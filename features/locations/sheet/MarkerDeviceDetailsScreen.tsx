/*
 * Shows one device in full: its badge, name, battery, whereabouts and the accuracy of its
 * position, with a header to go back or close. Below that come buttons to call, text or get
 * directions, and then the optional promo. Battery and Actions decide from the device's properties
 * what they show, and either may end up showing nothing. Calls, messages and directions are handed
 * to helpers that leave this screen as it is.
 */
import { openPhone } from "@quarvel/core/utils/urls";
import { openAddressDirections } from "@quarvel/features/map-app";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { BatteryChargingIconSvg, BatteryFullIconSvg, BatteryLowIconSvg } from "@quarvel/ui/icons/ds";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { DeviceBadge } from "../DeviceBadge";
import { confidenceOf, nameOf, placeOf } from "../devices";
import type { DeviceLocation, TovrinPromo } from "../records";
import { SheetBackButton, SheetCloseButton } from "../sheetButtons";
import { text } from "../texts";
import { DeviceActionButton } from "./DeviceActionButton";
import { textPhoneNumber } from "./textPhoneNumber";
import { TovrinCardPromo } from "./tovrinPromos";
import { whereaboutsOf } from "./whereabouts";

/**
 * In percent and inclusive: 20 counts as low, 21 does not.
 */
const LOW_BATTERY = 20;
const FEET_PER_METER = 3.28;

interface MarkerDeviceDetailsScreenProps {
  device: DeviceLocation;
  promo?: TovrinPromo;
  onBack(): void;
  onClose(): void;
}

export function MarkerDeviceDetailsScreen({
  device,
  promo,
  onBack,
  onClose,
}: MarkerDeviceDetailsScreenProps) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // Rounded to the nearest ten feet. A confidence of 50 gives 164 feet, then 16.4 tens, and is
  // shown as 160. Anything under about 1.5 metres rounds to 0.
  const feet = Math.round((confidenceOf(device) * FEET_PER_METER) / 10) * 10;
  // A rounded accuracy of 0 is left out rather than shown as zero feet. The texts double as React
  // keys below, so the lines must differ from each other.
  const lines = [
    ...whereaboutsOf(device, Date.now()),
    ...(feet ? [text("locations.accuracy", { feet })] : []),
  ];
  // The phone in hand gets no actions, since calling, texting or travelling to itself makes no
  // sense.
  return (
    <>
      <View style={styles.header}>
        <SheetBackButton label={text("locations.devices")} onPress={onBack} />
        <SheetCloseButton onPress={onClose} />
      </View>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + Space.lg }]}>
        <View style={styles.device}>
          <DeviceBadge device={device} size={80} />
          <View style={styles.words}>
            <View style={styles.nameLine}>
              <Text
                role="heading"
                styleName="headingLgBold"
                text={nameOf(device)}
                customStyle={styles.name}
              />
              <Battery {...device.properties} />
            </View>
            {lines.map((line) => (
              <Text key={line} styleName="bodySmRegular" text={line} customStyle={styles.quiet} />
            ))}
          </View>
        </View>
        {!device.properties.isCurrentDevice && <Actions device={device} />}
        {promo && <TovrinCardPromo {...promo} />}
      </ScrollView>
    </>
  );
}

/**
 * Takes the device's properties spread as props, so a renamed property there must be renamed here
 * too.
 */
function Battery({ batteryLevel: level, isCharging }: DeviceLocation["properties"]) {
  const styles = useStyles();
  // Only a missing level hides the battery; a level of 0 is still shown as 0%.
  if (level === undefined) return null;
  // Charging cancels the warning: 15% on the charger gets the charging icon in the neutral colour,
  // while 15% unplugged gets the low icon in the urgent one.
  const isLow = level <= LOW_BATTERY && !isCharging;
  const Unplugged = isLow ? BatteryLowIconSvg : BatteryFullIconSvg;
  const Icon = isCharging ? BatteryChargingIconSvg : Unplugged;
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={text("locations.battery", { level })}
      style={styles.battery}
    >
      <Icon size={IconSize._MD} colorKey={isLow ? "iconUrgent" : "iconNeutral"} />
      <Text styleName="bodySmRegular" text={`${level}%`} customStyle={styles.quiet} />
    </View>
  );
}

function Actions({ device }: { device: DeviceLocation }) {
  const styles = useStyles();
  // With a basis of 40%, two buttons fit on one row despite the gap and grow to fill it. Large
  // text gives each button a full row instead, leaving room for its label.
  const half = useIsTextLarge() ? styles.whole : styles.half;
  // A device that does not say whether it takes calls is treated as one that does. An explicit
  // false removes both the call and the text button.
  const { ctn, takesCalls = true, address } = device.properties;
  // Without a place there is no directions button, even when an address is known. When there is
  // one, the address is spread in last, so it replaces any address the place may carry.
  const place = placeOf(device);
  return (
    <View style={styles.actions}>
      {takesCalls && (
        <>
          <View style={half}>
            <DeviceActionButton action="call" onPress={() => openPhone(ctn)} />
          </View>
          <View style={half}>
            <DeviceActionButton action="text" onPress={() => textPhoneNumber(ctn)} />
          </View>
        </>
      )}
      {place && (
        <View style={styles.whole}>
          <DeviceActionButton
            action="directions"
            onPress={() => openAddressDirections({ ...place, address })}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The name may shrink and the line may wrap, so a long name leaves the battery visible, if need be
 * on a line below.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: Space.lg,
    paddingBottom: Space.sm,
  },
  content: { gap: Space.md, paddingHorizontal: Space.lg },
  device: { flexDirection: "row", alignItems: "center", gap: Space.md },
  words: { flex: 1, gap: Space._3Xs },
  nameLine: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Space.sm },
  name: { flexShrink: 1, color: colors.textHeading },
  battery: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  quiet: { color: colors.textBodySubtle },
  actions: { flexDirection: "row", flexWrap: "wrap", gap: Space.xs },
  half: { flexGrow: 1, flexBasis: "40%" },
  whole: { width: "100%" },
}));
