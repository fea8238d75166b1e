/*
 * Draws one device of the upgrade band as a linkable tile: picture, name, owner and a status line.
 * What the device does not bring itself, its link and its click report, is taken from the card
 * around it. The resulting link also decides whether the last line looks like a link.
 */
import { LinkableView } from "@quarvel/features/account-overview/links";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import type { TemplateCard, UpgradeDevice } from "../templateCard";
import { cardTemplateImageTestId } from "../testIds";
import { text } from "../texts";

/**
 * The device's own fields lie flat beside these props; the component takes its own three out and
 * keeps the rest as the device.
 */
interface DeviceUpgradeItemProps extends UpgradeDevice {
  baseCardProps: TemplateCard;
  deviceIndex: number;
  /** The only device fills the band. */
  isAlone?: boolean;
}

export function DeviceUpgradeItem({
  baseCardProps: card,
  deviceIndex,
  isAlone,
  ...device
}: DeviceUpgradeItemProps) {
  const styles = useStyles();
  // Only a null or undefined link falls back to the card's; an empty string counts as the device's
  // own answer and leaves the tile without link colours.
  const destLink = device.dest_link ?? card.data?.dest_link;
  const widthInRow = useIsTextLarge() ? 260 : 156;
  // The click report is chosen as a whole object: a device with its own reporting but no gbl_click
  // does not borrow the card's. An empty name gives way to the general label, whereas an empty
  // status is kept, and a missing one is replaced only where there is a link.
  return (
    <LinkableView
      card={card}
      destLink={destLink}
      clickedItemGblClick={(device.adb_reporting ?? card.adb_reporting)?.gbl_click}
      style={[styles.item, !isAlone && { width: widthInRow }]}
    >
      <View style={styles.tint} testID={`${cardTemplateImageTestId}_${deviceIndex}`}>
        <RemoteImage
          uri={device.device_image ?? ""}
          resizeMode="contain"
          style={styles.picture}
          fallback={<MyQuarvelPictograms.Smartphone size={64} />}
        />
      </View>
      <Text
        styleName="headingXsMedium"
        text={device.device_name || text("overviewTemplates.device")}
        customStyle={styles.name}
      />
      <Text styleName="bodySmRegular" text={device.device_owner} customStyle={styles.owner} />
      <Text
        styleName="bodySmMedium"
        text={device.device_status ?? (destLink && text("overviewTemplates.seeUpgradeOptions"))}
        customStyle={destLink && styles.link}
      />
    </LinkableView>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  item: {
    flexGrow: 1,
    padding: Space.sm,
    gap: Space._3Xs,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersNested,
  },
  tint: {
    height: 112,
    marginBottom: Space.xs,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiRibbonBackgroundBlue,
  },
  picture: { width: 96, height: 96 },
  name: { color: colors.textHeading },
  owner: { color: colors.textBodySubtle },
  link: { color: colors.textLink },
}));
