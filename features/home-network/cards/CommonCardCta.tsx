import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { type CardAction, runCardAction } from "./cardAction";
import { CommonCardCtaTestIds as ids } from "./testIds";

export interface CommonCardCtaProps {
  /** "[[X]]" stands for the number of connected devices. */
  label?: string;
  iconName?: string;
  action?: CardAction;
  navParams?: object;
  /** Takes the place of the action. */
  onPress?: () => void;
  /** Stands in the chevron's place. */
  showSpinner?: boolean;
  ban?: string;
  devicesConnected?: number;
  /** Counted when there is no `devicesConnected`. */
  devices?: Pick<NetworkDevice, "online" | "isRG" | "isAirTiesExtender">[];
}

/** A row at the foot of a card that leads on. */
export function CommonCardCta({
  label = "",
  iconName,
  action = {},
  navParams,
  ban,
  showSpinner,
  onPress = () => runCardAction(action, ban, navParams),
  devices = [],
  devicesConnected = devices.filter(
    (device) => device.online && !device.isRG && !device.isAirTiesExtender,
  ).length,
}: CommonCardCtaProps) {
  const styles = useStyles();
  return (
    <View style={styles.place}>
      <View testID={ids.divider} style={styles.divider} />
      <PressableSurface
        testID={ids.container}
        onPress={onPress}
        style={(pressed) => [styles.row, pressed && styles.pressed]}
      >
        <MyQuarvelIconByName name={iconName} size={IconSize._MD} colorKey="iconLink" testID={ids.icon} />
        <Text
          styleName="bodyBaseMedium"
          text={label.replace("[[X]]", String(devicesConnected))}
          customStyle={styles.label}
        />
        {showSpinner ? (
          <LoadingIndicator size={IconSize._MD} />
        ) : (
          <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" testID={ids.chevron} />
        )}
      </PressableSurface>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  // The row's own room to touch reaches into the card's inset, and into the next row's distance.
  place: { marginTop: Space.md, marginBottom: -Space.md },
  divider: { height: BorderWidth.md, backgroundColor: colors.uiGenericStrokeOpaque },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.sm },
  pressed: { opacity: Opacity._80 },
  label: { flex: 1, color: colors.textLink },
}));
