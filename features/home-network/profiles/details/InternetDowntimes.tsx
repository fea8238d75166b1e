import { LinkPosition } from "@quarvel/core/analytics";
import {
  getPageUrl,
  Pages,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "@quarvel/features/home-network/analytics";
import { daysText, hoursText } from "@quarvel/features/home-network/downtimes";
import type { Downtime, Profile } from "@quarvel/features/home-network/names";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useProfileLabels } from "../labels";
import { downtimesOf } from "../profile";
import { lookAgain } from "../profileChanges";
import { useProfileStyles } from "../styles";
import { text } from "../texts";
import { AddRow } from "./AddRow";
import { DownTimeTextComponent } from "./DownTimeTextComponent";
import { DowntimeModal } from "./DowntimeModal";
import type { DowntimeSwitch } from "./useDowntimeSwitch";
import { useHeadsUp } from "./useHeadsUp";

interface InternetDowntimesProps {
  profile: Profile;
  hasLines: boolean;
  downtimeSwitch: DowntimeSwitch;
}

export function InternetDowntimes({ profile, hasLines, downtimeSwitch }: InternetDowntimesProps) {
  const shared = useProfileStyles();
  const labels = useProfileLabels();
  const downtimes = downtimesOf(profile);
  const headsUp = useHeadsUp(downtimes.length > 0);
  // Each opening counts up, and so begins with a fresh form.
  const [modal, setModal] = useState<{ opening: number; isVisible: boolean; editIndex?: number }>({
    opening: 0,
    isVisible: false,
  });
  const isSwitching = downtimeSwitch.savingIndex !== undefined;
  const addLabel =
    (downtimes.length > 0 ? labels.addDownTime : labels.scheduleDowntime) ??
    text("profiles.downtime.schedule");

  function onOpenDowntimeModal(linkName = "", editIndex?: number) {
    if (isSwitching) return;
    sendLinkClickAnalytics(linkName, getPageUrl(Pages.DOWNTIME_MODAL), LinkPosition.BODY);
    sendPageLoadAnalytics(Pages.DOWNTIME_MODAL);
    setModal({ opening: modal.opening + 1, isVisible: true, editIndex });
  }

  return (
    <View style={shared.section}>
      <Text accessibilityRole="header" styleName="uiHeadingSection" text={text("profiles.downtime.title")} />
      <DownTimeTextComponent profile={profile} hasLines={hasLines} disabled={isSwitching} />
      {headsUp.isShown && (
        <InlineMessage
          showBackplate
          preset="informative"
          header={text("profiles.downtime.headsUp")}
          message={text("profiles.downtime.headsUpText")}
          link={{ text: text("profiles.downtime.gotIt"), onPress: headsUp.close }}
        />
      )}
      <View style={shared.card}>
        {downtimes.map((downtime, index) => (
          <View key={index} style={[shared.row, index > 0 && shared.underAnother]}>
            <DowntimeWords
              downtime={downtime}
              onPress={() => onOpenDowntimeModal(labels.editDownTime, index)}
            />
            {index === downtimeSwitch.savingIndex ? (
              <LoadingIndicator variation="spinner" size={IconSize._LG} />
            ) : (
              <Toggle
                accessibilityLabel={text("profiles.downtime.switch", {
                  days: daysText(downtime.days),
                  hours: hoursText(downtime),
                })}
                value={downtime.enabled}
                disabled={isSwitching}
                onValueChange={(enabled) => downtimeSwitch.send(profile, index, enabled)}
              />
            )}
          </View>
        ))}
        <AddRow
          label={addLabel}
          isAlone={downtimes.length === 0}
          onPress={() => onOpenDowntimeModal(addLabel)}
        />
      </View>
      <DowntimeModal
        key={modal.opening}
        profile={profile}
        isVisible={modal.isVisible}
        editIndex={modal.editIndex}
        onClose={() => {
          setModal({ ...modal, isVisible: false });
          void lookAgain();
        }}
      />
    </View>
  );
}

function DowntimeWords({ downtime, onPress }: { downtime: Downtime; onPress(): void }) {
  const shared = useProfileStyles();
  const { iconNeutral } = useColors();
  return (
    <Pressable role="button" onPress={onPress} style={styles.words}>
      <MyQuarvelIcons.Calendar1 size={IconSize._MD} color={iconNeutral} />
      <View style={shared.words}>
        <Text styleName="bodyBaseMedium" text={daysText(downtime.days)} />
        <Text styleName="bodySmRegular" customStyle={shared.subtle} text={hoursText(downtime)} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, minHeight: 44, flexDirection: "row", alignItems: "center", gap: Space.sm },
});
