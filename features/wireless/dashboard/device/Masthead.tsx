/*
 * Draws the band at the top of a line's dashboard: the device with its picture, name and number, a
 * badge for its state, and a frame with a tag when an upgrade is ready. The state is worked out
 * from the suspension flag and the pause status, and then picks both the badge's label and its
 * icon. Label and upgrade texts come from the data, so a text that is missing takes its element
 * away with it.
 */
import { getFormattedUSPhoneNumber } from "@quarvel/core/utils/pure";
import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  Gradient,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { ImageWithDetailsTemplate } from "../DetailsTemplate";
import { type DeviceState, getDeviceState, mapEquipmentCategoryToMyQuarvelIconName } from "./device";

export interface MastheadData {
  deviceName?: string;
  phoneNumber?: string;
  imageUrl?: string;
  equipmentCategory?: string;
  /**
   * Outranks `pauseStatus`: a suspended device whose status is "Paused" is in the state SUSPEND.
   */
  isSuspended?: boolean;
  /**
   * Compared by exact case, so "Paused" gives PAUSE while "paused" counts as ACTIVE.
   */
  pauseStatus?: string;
  /**
   * Labels by state. A state without a label shows no badge, which lets the data decide which
   * states are worth telling.
   */
  stateLabels?: Partial<Record<DeviceState, string>>;
  /** Only for a device that is ready for one. */
  upgrade?: { tag?: string; text?: string };
}

/**
 * Partial on purpose: a state that isn't listed, such as ACTIVE, takes the icon of the device's
 * category.
 */
const STATE_ICONS: Partial<Record<DeviceState, string>> = {
  PAUSE: "PauseCircle",
  DOWNTIME: "Downtime",
  SUSPEND: "ExclamationCircle",
};

/**
 * The parts of an upgrade are independent. The frame needs just the object, the tag needs `tag`,
 * and the line below the box needs `text`. The gradient is the box's first child, so the rest is
 * painted over it.
 */
export function Masthead({ deviceName, phoneNumber, imageUrl, upgrade, ...device }: MastheadData) {
  const styles = useStyles();
  const state = getDeviceState(device.isSuspended, device.pauseStatus);
  // With `pauseStatus` "Paused" and no suspension, this reads `stateLabels.PAUSE`, and the badge
  // gets the icon "PauseCircle". Without `stateLabels` it is undefined.
  const stateLabel = device.stateLabels?.[state];
  return (
    <View style={styles.place}>
      <View style={[styles.box, upgrade && styles.readyBox]}>
        <GradientView {...Gradient.ribbonGradient} style={StyleSheet.absoluteFill} />
        {!!upgrade?.tag && (
          <View style={styles.tag}>
            <MyQuarvelIcons.SmartphoneTradeIn size={IconSize._SM} colorKey="fixedIconsNeutral" />
            <Text styleName="bodyXsMedium" text={upgrade.tag} customStyle={styles.tagText} />
          </View>
        )}
        <View style={[styles.content, !!upgrade?.tag && styles.underTag]}>
          <ImageWithDetailsTemplate
            isInverse
            imageUrl={imageUrl}
            bodyTopText={deviceName}
            bodyCenterText={getFormattedUSPhoneNumber(phoneNumber, false)}
            bodyRightElement={
              !!stateLabel && (
                <Badge
                  variation="status"
                  type="badgeSecondaryNeutral"
                  upperCase={false}
                  text={stateLabel}
                  iconName={
                    STATE_ICONS[state] ?? mapEquipmentCategoryToMyQuarvelIconName(device.equipmentCategory)
                  }
                />
              )
            }
          />
        </View>
      </View>
      {!!upgrade?.text && (
        <Text styleName="bodySmRegular" text={upgrade.text} customStyle={styles.upgradeText} />
      )}
    </View>
  );
}

/**
 * The box hides its overflow so that the gradient and the tag are cut to its round corners.
 * `underTag` changes the top padding alone, as the tag already takes up room there. `tagText` may
 * shrink, which lets a long text wrap inside the tag instead of running out of it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { padding: Space.lg, gap: Space.sm },
  box: { borderRadius: BorderRadius._16, overflow: "hidden" },
  readyBox: { borderWidth: BorderWidth.xl, borderColor: colors.fixedBrandLime },
  content: { padding: Space.md },
  underTag: { paddingTop: Space._2Xs },
  tag: {
    alignSelf: "flex-end",
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: Space._2Xs,
    paddingVertical: Space._2Xs,
    paddingHorizontal: Space.sm,
    borderBottomStartRadius: BorderRadius._12,
    backgroundColor: colors.fixedBrandLime,
  },
  tagText: { flexShrink: 1, color: colors.fixedIconsNeutral },
  upgradeText: { color: colors.textBody },
}));
