/*
 * Holds what a group looks like wherever it is shown: its picture, its state badge and the summary
 * that joins them with name and device count. The picture's name is first checked against the
 * names on offer, then looked up in the labels for a remote image, with a built-in icon as the
 * fallback. `GroupSummary` returns a fragment, so the parent has to supply the row layout around
 * it.
 */
import { deviceCountText } from "@quarvel/features/device-groups/actions";
import { DEFAULT_GROUP_IMAGE, type Group, type GroupLabels } from "@quarvel/features/device-groups/names";
import { ConnectedDeviceStatus as Status } from "@quarvel/features/home-network/names";
import { Badge } from "@quarvel/ui/design-system/badge";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useCardStyles } from "../cardStyles";

export interface GroupProps {
  group: Group;
  labels: GroupLabels;
}

/** They stand in for the server's pictures. */
const BUILT_IN_IMAGES: Record<string, IconName> = {
  group01: "Tv",
  group02: "Home",
  group03: "GameController",
  group04: "Laptop",
  group05: "PersonGroup",
  group06: "Document",
  group07: "Downtime",
  group08: "LightsOn",
  group09: "VideoCamera",
  group10: "Headphones",
  group11: "Star",
  group12: "Heart",
};

/**
 * The server's icon set replaces the built-in one as a whole, and the two are never merged. Names
 * come in the order of the object's keys.
 */
export const imageNamesOf = ({ deviceGroupIcons }: GroupLabels) =>
  Object.keys(deviceGroupIcons ?? BUILT_IN_IMAGES);

interface GroupImageProps {
  iconName?: string;
  labels: GroupLabels;
  /**
   * Side of the square, from which the contents are scaled: at the default 60 the remote picture
   * measures 54 and the fallback icon 30.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A group's picture on its tinted square. */
export function AppIllustrationIcon({
  iconName = DEFAULT_GROUP_IMAGE,
  labels,
  size = 60,
  style,
}: GroupImageProps) {
  const backgroundColor = useColors("uiRibbonBackgroundBlue");
  // A name that is not on offer becomes the default: with the built-in set, "group13" is not among
  // the keys, so `DEFAULT_GROUP_IMAGE` is drawn. The default itself is not checked, which is why
  // both lookups below have a further fallback, ending in the `Devices2` icon.
  const name = imageNamesOf(labels).includes(iconName) ? iconName : DEFAULT_GROUP_IMAGE;
  return (
    <View style={[styles.square, { width: size, height: size, backgroundColor }, style]}>
      <RemoteImage
        uri={labels.deviceGroupIcons?.[name] ?? ""}
        resizeMode="contain"
        style={{ width: 0.9 * size, height: 0.9 * size }}
        fallback={
          <MyQuarvelIconByName
            name={BUILT_IN_IMAGES[name] ?? "Devices2"}
            size={size / 2}
            colorKey="iconLink"
          />
        }
      />
    </View>
  );
}

/**
 * Only a pause and a scheduled pause get a badge. Every other status, suspended included, gives
 * null, and the device count then stands alone.
 */
export function DeviceGroupConnectionBadge({ group: { status }, labels }: GroupProps) {
  if (status === Status.PAUSED)
    return (
      <Badge variation="status" type="badgeSecondaryUrgent" text={labels.pausedLabel} upperCase={false} />
    );
  if (status === Status.SCHEDULED_PAUSE)
    return (
      <Badge
        variation="status"
        type="badgeSecondarySuccess"
        text={labels.downtimeEnabled}
        upperCase={false}
      />
    );
  return null;
}

/** Picture, name, size and state: the inside of a row. */
export function GroupSummary({ group, labels }: GroupProps) {
  // `shared.words` holds the text column beside the picture, and the name is cut after two lines
  // so that a long one cannot stretch the card without limit.
  const shared = useCardStyles();
  return (
    <>
      <AppIllustrationIcon iconName={group.imageName} labels={labels} />
      <View style={shared.words}>
        <Text styleName="headingSmMedium" text={group.name} numberOfLines={2} customStyle={shared.title} />
        <View style={styles.facts}>
          <Text styleName="bodySmRegular" text={deviceCountText(group, labels)} customStyle={shared.subtle} />
          <DeviceGroupConnectionBadge group={group} labels={labels} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  square: { alignItems: "center", justifyContent: "center", borderRadius: BorderRadius._8 },
  facts: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: Space.xs,
    rowGap: Space._2Xs,
  },
});
