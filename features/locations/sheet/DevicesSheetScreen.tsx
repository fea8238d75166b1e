/*
 * Shows the located devices as a scrolling list under a heading that stays in place. The caller's
 * notice goes above the rows and the optional promo below them, so both scroll with the list.
 * Pressing a row hands its whole device back through onDevicePress; the screen itself does no
 * navigation. Each row reads the clock when it renders and lets whereaboutsOf turn the device into
 * words.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { DeviceBadge } from "../DeviceBadge";
import { nameOf } from "../devices";
import type { DeviceLocation, TovrinPromo } from "../records";
import { text } from "../texts";
import { TovrinLargePromo } from "./tovrinPromos";
import { whereaboutsOf } from "./whereabouts";

interface DevicesSheetScreenProps {
  devices: DeviceLocation[];
  /**
   * Left undefined, it leaves the list without a footer.
   */
  promo?: TovrinPromo;
  notice: ReactNode;
  onDevicePress(device: DeviceLocation): void;
}

export function DevicesSheetScreen({ devices, promo, notice, onDevicePress }: DevicesSheetScreenProps) {
  const styles = useStyles();
  // The inset is added to the list's bottom padding, so that the last row or the promo can be
  // scrolled clear of the screen's lower edge.
  const { bottom } = useSafeAreaInsets();
  // The ctn serves as the list key, so no two devices may share one. An empty list still shows the
  // notice and the promo around the "no devices" text.
  return (
    <>
      <Text
        role="heading"
        styleName="headingLgBold"
        text={text("locations.devices")}
        allowFontScaling={false}
        customStyle={styles.title}
      />
      <FlatList
        data={devices}
        keyExtractor={({ properties }) => properties.ctn}
        renderItem={({ item }) => <DeviceRow device={item} onPress={() => onDevicePress(item)} />}
        ListHeaderComponent={<View>{notice}</View>}
        ListEmptyComponent={<Text styleName="bodyBaseRegular" text={text("locations.noDevices")} />}
        ListFooterComponent={promo && <TovrinLargePromo {...promo} />}
        ListFooterComponentStyle={styles.promo}
        contentContainerStyle={{ paddingHorizontal: Space.lg, paddingBottom: bottom + Space.lg }}
      />
    </>
  );
}

function DeviceRow({ device, onPress }: { device: DeviceLocation; onPress(): void }) {
  const styles = useStyles();
  // There are at most two parts, an address and an age. They share a line with a bullet between
  // them, or take a line each when text is large. A single part, such as the "not found" text,
  // gets no separator.
  const details = whereaboutsOf(device, Date.now()).join(useIsTextLarge() ? "\n" : " • ");
  return (
    <PressableSurface onPress={onPress} style={(pressed) => [styles.row, pressed && styles.pressed]}>
      <DeviceBadge device={device} size={44} />
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={nameOf(device)} customStyle={styles.name} />
        <Text styleName="bodySmRegular" text={details} customStyle={styles.details} />
      </View>
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
    </PressableSurface>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  title: { paddingHorizontal: Space.lg, paddingBottom: Space.sm, color: colors.textHeading },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.sm,
    borderBottomWidth: BorderWidth.md,
    borderBottomColor: colors.uiContainersStroke,
  },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
  name: { color: colors.textHeading },
  details: { color: colors.textBodySubtle },
  promo: { marginTop: Space.lg },
}));
