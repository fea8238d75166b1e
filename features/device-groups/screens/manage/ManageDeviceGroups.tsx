import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { useNewest } from "@quarvel/core/utils/hooks";
import {
  analyticsPageLoad,
  type HomeGroups,
  startNewGroup,
  useHomeGroups,
  useRGStatus,
} from "@quarvel/features/device-groups/actions";
import {
  CreateNewDeviceGroup,
  RGOfflineCard,
  SelectionInfoCard,
} from "@quarvel/features/device-groups/cards";
import { DowntimeList } from "@quarvel/features/device-groups/downtime";
import { SourceScreenForAnalytics } from "@quarvel/features/device-groups/names";
import {
  pdSelectedDeviceGroupIndexSelector,
  setDeviceGroupSelectedBan,
} from "@quarvel/features/home-network/household";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useLayoutEffect } from "react";
import { ScrollView, View } from "react-native";
import { HomeNotThere } from "../HomeNotThere";
import { DeleteGroup } from "./DeleteGroup";
import { DeviceGroupSelection } from "./DeviceGroupSelection";
import { DeviceGroupsBanSwitcher } from "./DeviceGroupsBanSwitcher";
import { Devices } from "./Devices";
import { HeaderRight } from "./HeaderRight";
import { Section } from "./Section";
import { StatusCard } from "./StatusCard";

/**
 * Shared by the header's button and the one shown when there are no groups, so both name the same
 * source screen.
 */
const create = (home: HomeGroups) =>
  startNewGroup(home, SourceScreenForAnalytics.MANAGE_DEVICE_GROUPS_DETAILS);

export default function ManageDeviceGroups({ route, navigation }: ScreenProps<"ManageDeviceGroups">) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // What remains in load, such as hasFailed and retry, serves the warning when an older answer is
  // still at hand, and goes to HomeNotThere when there is no home.
  const { ban, home, ...load } = useHomeGroups(route.params?.ban);
  const { isRGStatusOffline, isRebooting } = useRGStatus(ban, home?.rgStatus);
  useReportPageOnFocus(() => analyticsPageLoad("deviceGroupDetailsPage"));

  // Pauses end and restarts pass by themselves: what is held is shown at once, and loaded again.
  useFocusEffect(
    useCallback(() => {
      // A change of isRebooting makes a new callback, and useFocusEffect runs it again while the
      // screen is in focus. The end of a restart thus clears the ban without the customer leaving
      // and returning.
      if (!isRebooting) dispatch(setDeviceGroupSelectedBan(null));
    }, [dispatch, isRebooting]),
  );

  // Keeps the latest home within reach of a header button that was made earlier. Without a home
  // the press does nothing.
  const createHere = useNewest(() => home && create(home));
  // An offline home gets no create button in the header, just as Groups offers none in that state.
  const canCreate = !!home && !isRGStatusOffline;
  useLayoutEffect(() => {
    // One button for every answer: a new one would lose the press that is under way, and the keyboard's place.
    const CreateGroup = () => <HeaderRight onPress={() => createHere.current()} />;
    // Undefined takes the button away again; leaving the option out would keep the one set before.
    navigation.setOptions({ headerRight: canCreate ? CreateGroup : undefined });
  }, [navigation, canCreate, createHere]);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {!route.params?.hideBanSwitcher && (
        <DeviceGroupsBanSwitcher
          ban={ban}
          // A link may have named a home. From here on the screen follows the choice.
          onChosen={() => navigation.setParams({ ban: undefined })}
          style={styles.top}
        />
      )}
      {home && load.hasFailed && (
        <View style={styles.top}>
          <InlineMessage
            preset="warning"
            showBackplate
            message={home.labels.groupsNotRefreshed}
            link={{ text: home.labels.retry ?? "", onPress: load.retry }}
          />
        </View>
      )}
      {home ? <Groups home={home} /> : <HomeNotThere {...load} />}
    </ScrollView>
  );
}

/**
 * Chooses among three views: the offline card, an invitation to create the first group, or the
 * selected group in full. The hooks stand before the early returns so that their order stays the
 * same in each case.
 */
function Groups({ home }: { home: HomeGroups }) {
  const styles = useStyles();
  const white = useColors("uiRibbonBackgroundWhite");
  const clearOfTabs = useBottomPaddingStyle();
  const { groups, labels } = home;
  const { isRGStatusOffline, isRebooting } = useRGStatus(home.ban, home.rgStatus);
  // The stored index may be null, or point past the end once groups have gone. With index 2 and
  // two groups left, groups[2] is undefined and the first group is taken. An empty list still
  // yields undefined, which is handled below.
  const group = groups[useAppSelector(pdSelectedDeviceGroupIndexSelector) ?? 0] ?? groups[0];

  // Comes before the check for an empty list, so an offline home without groups shows its state
  // and not the invitation to create one.
  if (isRGStatusOffline)
    return (
      <View style={[styles.top, clearOfTabs]}>
        <RGOfflineCard labels={labels} isRebooting={isRebooting} />
      </View>
    );

  if (!group)
    return (
      <View style={[styles.top, clearOfTabs]}>
        <SelectionInfoCard header={labels.noGroupsTitle} desc={labels.noGroupsDesc} />
        <CreateNewDeviceGroup label={labels.createNewGroup} onPress={() => create(home)} />
      </View>
    );

  // A single group needs no tabs. The bottom padding sits on the delete button's wrapper, the last
  // item, so that the white band reaches down behind the tab bar while the button stays clear of
  // it.
  return (
    <>
      {groups.length > 1 && <DeviceGroupSelection groups={groups} selected={group} labels={labels} />}
      {/* No open sheet or refused draft of one group passes to the next. */}
      <View key={group.id} style={styles.group}>
        <View style={styles.top}>
          <StatusCard group={group} labels={labels} />
        </View>
        <RibbonContainer
          type="solid"
          backgroundColor={white}
          hasBottomCap={false}
          bottomLeftRadius={0}
          mirror
          style={styles.group}
          contentStyle={styles.band}
        >
          <Section title={labels.downtimesHeader} note={group.timezoneObject?.full}>
            <DowntimeList group={group} labels={labels} />
          </Section>
          <Devices home={home} group={group} />
          <View style={clearOfTabs}>
            <DeleteGroup group={group} labels={labels} />
          </View>
        </RibbonContainer>
      </View>
    </>
  );
}

/**
 * The content, the group and its band grow one inside the other; if one link stopped growing, a
 * short group would leave grey below the white band.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { backgroundColor: colors.uiRibbonBackgroundGray },
  content: { flexGrow: 1, paddingTop: Space.xs },
  top: { gap: Space.sm, paddingHorizontal: Space.lg, paddingTop: Space.md },
  group: { flexGrow: 1 },
  band: { gap: Space.lg, marginTop: Space.lg, paddingHorizontal: Space.lg, paddingBottom: Space.xl },
}));
