/*
 * Shows one home's internet usage: a summary, a graph, and lists of its groups and devices.
 * useLanderChoice settles the home and the range, useInternetUsage loads the data for them, and
 * the filter it returns feeds the summary, the graph and the lists. The date sheet changes the
 * choice, which starts the same path again. From here one can go on to the account page or to the
 * screens that manage groups.
 */
import { useAppDispatch } from "@quarvel/core/store";
import { DeviceGroupsStackScreenName } from "@quarvel/features/device-groups/names";
import { setSelectedAccount } from "@quarvel/features/home-network/household";
import type { HomeAccount } from "@quarvel/features/home-network/names";
import {
  type InternetUsageFilterData,
  largestFirst,
  sortDevicesInGroupsByUsageDesc,
} from "@quarvel/features/usage/calculations";
import { DataUsageType } from "@quarvel/features/usage/names";
import { useInternetUsage } from "@quarvel/features/usage/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { openAccountUsage } from "../openUsage";
import { DataUsageDateFilterBottomSheet } from "../parts/DataUsageDateFilterBottomSheet";
import { DataUsageEmpty } from "../parts/DataUsageEmpty";
import { DataUsageHeader } from "../parts/DataUsageHeader";
import { DeviceRows } from "../parts/DeviceRows";
import { DeviceSetAccordion } from "../parts/DeviceSetAccordion";
import { GraphBand } from "../parts/GraphBand";
import { UsageSummary } from "../parts/UsageSummary";
import { usePageLoad } from "../parts/usePageLoad";
import { WhenLoaded } from "../parts/WhenLoaded";
import { text } from "../texts";
import { useLanderChoice } from "./useLanderChoice";

export function InternetUsageView({ openedFor }: { openedFor?: string }) {
  const { ban, range, openSheet, sheet } = useLanderChoice(DataUsageType.INTERNET, openedFor);
  // What is left after the filter and the analytics, the loading state among it, goes to
  // WhenLoaded as it is.
  const { filter, analytics, ...load } = useInternetUsage(ban, range);
  usePageLoad(analytics?.internetUsage?.pageLoad);
  // A ban that isn't among the sheet's accounts still gives a home with an empty address, so the
  // lists below have one to work with.
  const home = sheet.accounts.find((account) => account.ban === ban) ?? { ban, address: "" };
  // The street is the address up to its first comma, and it is used when there are several homes
  // to tell apart. With one home this is false, and an empty address gives an empty string; in
  // both cases the title falls back to the general text.
  const street = sheet.accounts.length > 1 && home.address.split(",")[0];

  // A total of zero shows the empty message in place of the graph and the lists. The graph is
  // keyed by home and range, so a change of either mounts it anew. The lists are keyed by home
  // alone, so they stay mounted when just the range changes.
  return (
    <>
      <UsageSummary
        range={range}
        filter={filter}
        isLoaded={load.state === "loaded"}
        onChangeRange={openSheet}
      />
      <WhenLoaded load={load} heights={[256, 220]}>
        {filter?.usageTotal.size ? (
          <>
            <GraphBand key={`${ban}-${range}`} points={filter.dataPoints}>
              <DataUsageHeader
                title={street || text("dataUsage.homeInternet")}
                icon="Wifi"
                onCardPress={() => openAccountUsage(ban, DataUsageType.INTERNET)}
              />
            </GraphBand>
            <UsageLists key={ban} {...filter} home={home} />
          </>
        ) : (
          <DataUsageEmpty isPage description={text("dataUsage.noUsageForTimeframeLabel")} />
        )}
      </WhenLoaded>
      <DataUsageDateFilterBottomSheet {...sheet} />
    </>
  );
}

function UsageLists({ groupList, deviceList, home }: InternetUsageFilterData & { home: HomeAccount }) {
  const styles = useStyles();
  // Missing lists are not the same as empty ones. If either is missing, this note replaces both
  // sections; an empty group list gets the offer to create a group instead.
  if (!groupList || !deviceList)
    return (
      <Text styleName="bodySmRegular" text={text("dataUsage.noDevicesForBills")} customStyle={styles.note} />
    );

  // Groups are keyed by name, so names must be unique within a home. The first has no divider, as
  // the card's edge is already there. The devices are sorted in a copy, since sort would otherwise
  // reorder the list held by the filter.
  return (
    <View style={styles.lists}>
      <Section title={text("dataUsage.groups")}>
        {groupList.length === 0 && <DeviceGroupsEmptyState home={home} />}
        {sortDevicesInGroupsByUsageDesc(groupList).map((group, index) => (
          <DeviceSetAccordion
            key={group.groupName}
            header={group.groupName}
            item={group}
            showTopDivider={index > 0}
          />
        ))}
      </Section>
      <Section title={text("dataUsage.devices")}>
        <View style={styles.devices}>
          <DeviceRows devices={[...deviceList].sort(largestFirst)} />
        </View>
      </Section>
    </View>
  );
}

/**
 * The title has the header role, so screen readers announce it as a heading.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text styleName="headingSmBold" accessibilityRole="header" text={title} customStyle={styles.title} />
      <CardContainer>{children}</CardContainer>
    </View>
  );
}

/**
 * Takes the home from the view, because the button has to select that home before it leaves the
 * page.
 */
function DeviceGroupsEmptyState({ home }: { home: HomeAccount }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();

  function manageGroups() {
    // The groups' screens work on the chosen home.
    dispatch(setSelectedAccount(home));
    // Comes after the dispatch, so the home is already selected when the next screen first reads
    // it.
    rootNavigation.navigate(DeviceGroupsStackScreenName.MANAGE_DEVICE_GROUPS);
  }

  return (
    <View style={styles.empty}>
      <Text styleName="bodySmRegular" text={text("dataUsage.groupsEmpty")} />
      <Button label={text("dataUsage.createGroup")} onPress={manageGroups} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  lists: { paddingHorizontal: Space.lg, gap: Space.lg },
  section: { gap: Space.sm },
  title: { color: colors.textHeading },
  devices: { paddingHorizontal: Space.md, paddingVertical: Space.xs },
  empty: { padding: Space.md, gap: Space.md },
  note: { paddingHorizontal: Space.lg, color: colors.textBodySubtle },
}));
