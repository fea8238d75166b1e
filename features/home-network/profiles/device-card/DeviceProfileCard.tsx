import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { Pages, sendPageLoadAnalytics } from "@quarvel/features/home-network/analytics";
import { ConnectedDeviceStatus as Status } from "@quarvel/features/home-network/names";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { showRefusal, useProfileLabels } from "../labels";
import { openProfile } from "../openProfile";
import { getSelectedDevices, memberIds } from "../profile";
import { lookAgain } from "../profileChanges";
import { useProfileStyles } from "../styles";
import { text } from "../texts";
import { useHousehold } from "../useHousehold";
import { AdvancedProfileButton } from "./AdvancedProfileButton";
import { DeviceToProfileModal } from "./DeviceToProfileModal";

export interface ActionAnalytics {
  linkClick?: LinkClick;
}

interface DeviceProfileCardProps {
  /** The device's; a line gives `ctn` instead. */
  macId?: string;
  ctn?: string;
  eyebrow?: string;
  addProfileAnalytics?: ActionAnalytics;
  viewProfileAnalytics?: ActionAnalytics;
  createProfileAnalytics?: ActionAnalytics;
  style?: StyleProp<ViewStyle>;
}

function report(analytics?: ActionAnalytics) {
  if (analytics?.linkClick) AnalyticsManager.sendRNLinkClick(analytics.linkClick);
}

/** The profile of a device or a line, or the way into one. */
export function DeviceProfileCard({
  macId,
  ctn,
  eyebrow = text("profiles.card.title"),
  style,
  ...analytics
}: DeviceProfileCardProps) {
  const shared = useProfileStyles();
  const colors = useColors();
  const labels = useProfileLabels();
  const { household, hasFailed, load } = useHousehold();
  const [isChoosing, setIsChoosing] = useState(false);

  if (!household) {
    const retry = { text: text("profiles.tryAgain"), onPress: load };
    return hasFailed ? (
      <View style={style}>
        <InlineMessage showBackplate preset="warning" message={text("profiles.notLoaded")} link={retry} />
      </View>
    ) : null;
  }

  const id = macId ?? ctn ?? "";
  const [device] = getSelectedDevices([...household.networkDevices, ...household.lines], [id]);
  if (!device) return null;
  const profile = household.profiles.find((one) => memberIds(one).includes(id));
  const isBarred = device.status === Status.BLOCKED || device.status === Status.SUSPENDED;

  function add() {
    if (isBarred) {
      const advice =
        device?.status === Status.BLOCKED ? labels.toastMsgReconnectDevice : labels.toastMsgReactivateDevice;
      return showRefusal(labels.toastHeaderWontWork, advice);
    }
    report(analytics.addProfileAnalytics);
    sendPageLoadAnalytics(Pages.ADD_PROFILE_MODAL);
    setIsChoosing(true);
  }

  function stopChoosing() {
    setIsChoosing(false);
    void lookAgain();
  }

  function view(profileId: string) {
    report(analytics.viewProfileAnalytics);
    openProfile(profileId);
  }

  return (
    <View style={[shared.section, style]}>
      <Text accessibilityRole="header" styleName="uiHeadingSection" text={eyebrow} />
      <View style={shared.card}>
        {profile ? (
          <AdvancedProfileButton profile={profile} onPress={() => view(profile.id)} />
        ) : (
          <View style={styles.offer}>
            <Text styleName="bodySmRegular" customStyle={shared.subtle} text={text("profiles.card.hint")} />
            <Button
              variant="secondary"
              label={text("profiles.card.add")}
              icon={<MyQuarvelIcons.PersonPlus size={IconSize._SM} color={colors.uiButtonsSecondaryIcon} />}
              style={isBarred && shared.dimmed}
              onPress={add}
            />
          </View>
        )}
      </View>
      <DeviceToProfileModal
        isVisible={isChoosing}
        device={device}
        profiles={household.profiles}
        createProfileClick={analytics.createProfileAnalytics?.linkClick}
        onClose={stopChoosing}
      />
    </View>
  );
}

const styles = StyleSheet.create({ offer: { paddingVertical: Space.md, gap: Space.sm } });
