import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { getPageUrl, Pages } from "@quarvel/features/home-network/analytics";
import {
  ConnectedDevicesServiceStatus,
  pdHardwareDevicesSelector,
  pdProfilesSelector,
} from "@quarvel/features/home-network/household";
import { TabNames } from "@quarvel/features/home-network/names";
import {
  openProfile,
  openProfileEditor,
  ProfileInitial,
  profileSummary,
} from "@quarvel/features/home-network/profiles";
import { Row, RowsSkeleton, TitledCard } from "@quarvel/features/home-network/sections";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Notice } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { text } from "../texts";
import { useLoadStatus } from "../useDevicesOf";

function addProfile() {
  AnalyticsManager.sendRNLinkClick({
    linkName: "Create a profile",
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: getPageUrl(Pages.CREATE_EDIT_PROFILE_SCREEN),
  });
  openProfileEditor({ fromPage: TabNames.PROFILE });
}

export default function ProfilesCard({
  heading = text("devicesTab.profiles.heading"),
}: {
  heading?: string;
}) {
  const profiles = useAppSelector(pdProfilesSelector);
  if (useLoadStatus() === ConnectedDevicesServiceStatus.LOADING) return <RowsSkeleton title={heading} />;
  if (profiles.length === 0) return <DevicesProfilesEmptyPage />;
  return (
    <>
      <TitledCard title={heading}>
        {profiles.map((profile) => (
          <Row
            key={profile.id}
            picture={<ProfileInitial initial={profile.initial} />}
            title={profile.name}
            subtitle={profileSummary(profile)}
            onPress={() => openProfile(profile.id)}
          />
        ))}
      </TitledCard>
      <AddProfileButton />
    </>
  );
}

/** The gateway keeps the profiles: while it is offline none can be made. */
function DevicesProfilesEmptyPage() {
  const isOffline = useAppSelector(pdHardwareDevicesSelector).some(
    ({ isRG, online }) => isRG && online === false,
  );
  if (isOffline) {
    return (
      <Notice
        isCentred
        pictogram="WifiOff"
        title={text("devicesTab.profiles.offline.title")}
        description={text("devicesTab.profiles.offline.text")}
      />
    );
  }
  return (
    <Notice
      isCentred
      pictogram="Person"
      title={text("devicesTab.profiles.empty.title")}
      description={text("devicesTab.profiles.empty.text")}
    >
      <AddProfileButton />
    </Notice>
  );
}

const AddProfileButton = () => (
  <View style={{ alignItems: "center" }}>
    <Button
      variant="frameless"
      icon={<MyQuarvelIcons.PlusCircle size={IconSize._MD} colorKey="iconLink" />}
      label={text("devicesTab.profiles.add")}
      onPress={addProfile}
    />
  </View>
);
