import { LinkPosition, useReportPageOnFocus } from "@quarvel/core/analytics";
import {
  getPageUrl,
  Pages,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "@quarvel/features/home-network/analytics";
import { GenericActionHeader } from "@quarvel/features/home-network/cards";
import type { Profile } from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useIsFocused } from "@react-navigation/native";
import { ScrollView, StyleSheet, View } from "react-native";
import { useProfileLabels } from "../labels";
import { BACK_TO_DEVICES, ProfileStack } from "../names";
import { ProfileDeviceListItem } from "../ProfileDeviceListItem";
import { ProfileInitial } from "../ProfileInitial";
import { getSelectedDevices, idOf, memberIds } from "../profile";
import { profileSummary } from "../profileSummary";
import { useProfileStyles } from "../styles";
import { text } from "../texts";
import type { Household } from "../useHousehold";
import { ProfileGone, WithHousehold } from "../WithHousehold";
import { AddRow } from "./AddRow";
import { InternetDowntimes } from "./InternetDowntimes";
import { ProfilePauseButton } from "./ProfilePauseButton";
import { type DowntimeSwitch, useDowntimeSwitch } from "./useDowntimeSwitch";

export default function ProfileDetails({ route }: ScreenProps<"supportProfileDetails">) {
  const { profileId, ban } = route.params ?? {};
  const labels = useProfileLabels();
  const downtimeSwitch = useDowntimeSwitch();
  const isInFront = useIsFocused();
  useReportPageOnFocus(() => sendPageLoadAnalytics(Pages.PROFILE_DETAILS));

  function edit(linkName: string, position: LinkPosition) {
    // The editor would save the record as it was before the switch.
    if (downtimeSwitch.savingIndex !== undefined) return;
    sendLinkClickAnalytics(linkName, getPageUrl(Pages.EDIT_PROFILE_MODAL), position);
    const mode = ProfileStack.EDIT_PROFILE;
    rootNavigation.push(InternetStackScreenName.CREATE_EDIT_PROFILE_SCREEN, { mode, profileId, ban });
  }

  return (
    <>
      <GenericActionHeader
        title={text("profiles.card.title")}
        onBack={() => rootNavigation.goBack({ linkClickData: BACK_TO_DEVICES })}
        onEditPress={profileId ? () => edit(labels.edit ?? "", LinkPosition.HEADER) : undefined}
      />
      <WithHousehold profileId={profileId} ban={ban}>
        {(household, profile) =>
          // One that has just been deleted stays in view only while the page slides away beneath its editor.
          profile && (!isInFront || household.profiles.includes(profile)) ? (
            <Details
              household={household}
              profile={profile}
              downtimeSwitch={downtimeSwitch}
              onAddDevice={() => edit(text("profiles.addDevice"), LinkPosition.BODY)}
            />
          ) : (
            <ProfileGone />
          )
        }
      </WithHousehold>
    </>
  );
}

interface DetailsProps {
  household: Household;
  profile: Profile;
  downtimeSwitch: DowntimeSwitch;
  onAddDevice(): void;
}

function Details({ household, profile, downtimeSwitch, onAddDevice }: DetailsProps) {
  const shared = useProfileStyles();
  const members = getSelectedDevices([...household.networkDevices, ...household.lines], memberIds(profile));

  return (
    <ScrollView contentContainerStyle={shared.page}>
      <View style={styles.hero}>
        <ProfileInitial initial={profile.initial} size="page" />
        <View aria-live="polite">
          <Text
            accessibilityRole="header"
            styleName="headingXlBold"
            customStyle={styles.centred}
            text={profile.name}
          />
          <Text
            styleName="bodyBaseRegular"
            customStyle={[shared.subtle, styles.centred]}
            text={profileSummary(profile)}
          />
        </View>
        <ProfilePauseButton profile={profile} ban={household.ban} disabled={members.length === 0} />
      </View>

      <InternetDowntimes
        profile={profile}
        hasLines={household.lines.length > 0}
        downtimeSwitch={downtimeSwitch}
      />

      <View style={shared.section}>
        <Text accessibilityRole="header" styleName="uiHeadingSection" text={text("profiles.devices")} />
        <View style={shared.card}>
          {members.map((device, index) => (
            <ProfileDeviceListItem
              key={idOf(device)}
              device={device}
              note={device.status === "ScheduledPause" ? text("profiles.status.ScheduledPause") : undefined}
              style={index > 0 && shared.underAnother}
            />
          ))}
          <AddRow label={text("profiles.addDevice")} isAlone={members.length === 0} onPress={onAddDevice} />
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  hero: { alignItems: "center", gap: Space.sm },
  centred: { textAlign: "center" },
});
