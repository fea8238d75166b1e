/*
 * Draws two message cards, one with a hint about selecting and one that says the gateway is
 * offline. Both only lay out the texts they are given and have no actions.
 */
import type { GroupLabels } from "@quarvel/features/device-groups/names";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { useCardStyles } from "./cardStyles";

/**
 * Builds on the shared card and puts `styles.info` after it, so the row direction and the smaller
 * details set there win over the shared values.
 */
export function SelectionInfoCard({ header, desc }: { header?: string; desc?: string }) {
  const [shared, styles] = [useCardStyles(), useStyles()];
  return (
    <View style={[shared.card, styles.info]}>
      <MyQuarvelIcons.InformationCircleFilled size={IconSize._MD} colorKey="iconInfo" />
      <View style={shared.words}>
        <Text styleName="headingXsMedium" text={header} customStyle={shared.title} />
        <Text styleName="bodySmRegular" text={desc} />
      </View>
    </View>
  );
}

/**
 * A reboot changes the title alone; the description is `rgOfflineDesc` in both cases. Unlike the
 * hint above, this one leaves out `shared.card` and brings its own background, padding and
 * corners.
 */
export function RGOfflineCard({ labels, isRebooting }: { labels: GroupLabels; isRebooting: boolean }) {
  const [shared, styles] = [useCardStyles(), useStyles()];
  const header = isRebooting ? labels.rgRestartingTitle : labels.rgOfflineTitle;
  return (
    <View style={styles.offline}>
      <MyQuarvelPictogramByName name="WifiOff" size={IconSize._XL} />
      <Text styleName="headingSmMedium" text={header} customStyle={[shared.title, styles.centred]} />
      <Text styleName="bodySmRegular" text={labels.rgOfflineDesc} customStyle={styles.centred} />
    </View>
  );
}

/**
 * `centred` is needed on each text because `alignItems` centres the text boxes but not the lines
 * inside a box that wraps.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  info: { flexDirection: "row", gap: Space.sm, borderRadius: BorderRadius._12 },
  offline: {
    alignItems: "center",
    gap: Space.xs,
    padding: Space.lg,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.surfaceUtility,
  },
  centred: { textAlign: "center" },
}));
