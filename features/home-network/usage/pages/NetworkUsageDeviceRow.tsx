/*
 * Draws one device of the usage list with its icon, name and amount, and offers two separate
 * presses. The row reads the chosen device and the range from useUsage, works out whether it is
 * the chosen one, and hands plain values down to a memoised face. Pressing the face changes the
 * shared choice, which the chart and header also follow. Pressing the chevron leaves that choice
 * alone and pushes the device's own page with the current range.
 */
import { fileSizeText } from "@quarvel/core/utils/pure";
import { DevicesIconType } from "@quarvel/features/home-network/cards";
import { spokenName } from "@quarvel/features/home-network/household";
import { type DeviceUsageTotals, useUsage } from "@quarvel/features/home-network/usage-data";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Motion,
  Opacity,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { memo } from "react";
import { Pressable, View } from "react-native";
import Animated, { useAnimatedStyle, withSpring, withTiming } from "react-native-reanimated";
import { reportDeviceNameTapped, reportDeviceOpened } from "../analytics";
import { text } from "../texts";
import { Directions } from "./Directions";

/**
 * Side of the icon's plate and of the ring around it, which share one size so that they coincide
 * while the ring is at scale 1.
 */
const DEVICE_ICON_BG_SIZE = 40;
/**
 * The damping ratio is 10 / (2 × √(100 × 1)) = 0.5, below 1, so the ring swings a little past its
 * target size before it settles.
 */
const RING_SPRING = { damping: 10, stiffness: 100, mass: 1 };

interface NetworkUsageDeviceRowProps {
  device: DeviceUsageTotals;
  /** Where another device has its name. */
  addressEnd?: string;
  /** Download and upload show only while the row is chosen. */
  isFolded?: boolean;
}

/** A press lays the device into the chart or takes it out again; the chevron opens the device. */
export function NetworkUsageDeviceRow({ device, addressEnd, isFolded }: NetworkUsageDeviceRowProps) {
  const styles = useStyles();
  const { ban, lastMacId, setMacId, usageType, selectedRange } = useUsage();
  const { macId } = device;
  // The choice is a single MAC address held by the provider, so choosing this row releases
  // whichever row was chosen before.
  const isChosen = macId === lastMacId;
  // An empty label falls back to the general wording as well as a missing one, so the row and the
  // chevron's spoken label have a name to show.
  const name = device.label || text("networkUsage.devices.unnamed");

  // Reports only the press that chooses a device; the press that takes the choice back is not
  // reported.
  function toggle() {
    if (!isChosen) reportDeviceNameTapped();
    setMacId(isChosen ? "" : macId);
  }

  // Takes the range in view along. With DAILY, show31DaysData is true and usageType stays "DAILY";
  // with BILLING_CYCLE the flag is false and usageType is left undefined.
  function open() {
    reportDeviceOpened();
    // Another device's page may already lie further down.
    rootNavigation.push(InternetStackScreenName.DEVICE_DETAILS, {
      macId,
      ban,
      selectedDateRangeValue: selectedRange,
      show31DaysData: usageType === "DAILY",
      usageType: usageType === "BILLING_CYCLE" ? undefined : usageType,
      sourceName: rootNavigation.getCurrentRouteName(),
    });
  }

  // The two pressables are siblings, not nested, so a press on the chevron does not also toggle
  // the row. The spoken label adds the address end, which tells devices of the same name apart.
  return (
    <View style={styles.row}>
      <View style={styles.wide}>
        <PressableSurface
          isChosen={isChosen}
          onPress={toggle}
          style={(pressed) => [styles.device, pressed && styles.pressed]}
        >
          <Face {...{ device, addressEnd, name, isChosen, isFolded }} />
        </PressableSurface>
      </View>
      <Pressable
        role="button"
        aria-label={text("networkUsage.devices.open", { name: spokenName({ name, addressEnd }) })}
        onPress={open}
        style={styles.chevron}
      >
        <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
      </Pressable>
    </View>
  );
}

/**
 * The row renders again whenever the usage state changes; memo spares the face while its props
 * stay equal. For that the toggle handler is kept out of the props, as a new function on each
 * render would defeat the comparison. When the choice moves from one row to another, isChosen
 * changes for just those two.
 */
const Face = memo(function Face(props: NetworkUsageDeviceRowProps & { name: string; isChosen: boolean }) {
  const { device, addressEnd, name, isChosen, isFolded } = props;
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  // With large text both the pair and wide styles fall away, so the amount drops below the name
  // instead of squeezing it. A folded row shows its directions only once chosen; an unfolded one
  // shows them regardless.
  return (
    <>
      <Icon type={device.type} isChosen={isChosen} />
      <View style={[styles.wide, !isTextLarge && styles.pair]}>
        <View style={[styles.words, !isTextLarge && styles.wide]}>
          <Text styleName="headingXsMedium" text={name} />
          {!!addressEnd && <Text styleName="bodySmRegular" text={addressEnd} />}
          {(isChosen || !isFolded) && <Directions line={device} />}
        </View>
        <Text
          styleName={isChosen ? "bodySmMedium" : "bodySmRegular"}
          customStyle={styles.amount}
          text={fileSizeText(device.actualValue)}
        />
      </View>
    </>
  );
});

function Icon({ type, isChosen }: { type: string; isChosen: boolean }) {
  const styles = useStyles();
  const color = useColors("iconContained");
  // The ring stays mounted and is merely faded, so it can animate both ways. Chosen, it grows to
  // 1.15 of its size, from 40 to 46 points; released, it returns to 1 while its opacity goes to 0.
  const ring = useAnimatedStyle(() => ({
    opacity: withTiming(isChosen ? 1 : 0, { duration: Motion.dur200 }),
    transform: [{ scale: withSpring(isChosen ? 1.15 : 1, RING_SPRING) }],
  }));
  return (
    <View style={styles.plate}>
      <Animated.View style={[styles.ring, ring]} />
      <DevicesIconType
        deviceGroup={type}
        deviceIconColor={color}
        width={IconSize._MD}
        height={IconSize._MD}
      />
    </View>
  );
}

const circle = { width: DEVICE_ICON_BG_SIZE, height: DEVICE_ICON_BG_SIZE, borderRadius: BorderRadius.full };

/**
 * The chevron's press area is 44 by 44 with the icon against its right edge, in line with the
 * row's margin. The ring is positioned absolutely, so its growth does not move the icon or the
 * text.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: Space.lg,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
  wide: { flex: 1 },
  device: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.sm },
  pressed: { opacity: Opacity._80 },
  pair: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  words: { gap: Space._3Xs },
  amount: { fontVariant: ["tabular-nums"] },
  chevron: { width: 44, height: 44, alignItems: "flex-end", justifyContent: "center" },
  plate: {
    ...circle,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.iconContainedBackplate,
  },
  ring: { ...circle, position: "absolute", borderWidth: BorderWidth.lg, borderColor: colors.uiBorderActive },
}));
