/*
 * Draws the usage page for a whole account. One hook holds the state, and the page hands each part
 * its slice: the summary gets the range and the filter of the tab in view, the accordions get the
 * usage to list, and the bottom sheet gets the props the hook made for it. Tab presses, accordion
 * presses and the sheet's choices go back to the hook, while the footer's button goes to the
 * lander with the tab and ban in view.
 */
import { ACCOUNT_CTN_HOUSE } from "@quarvel/features/usage/calculations";
import { DataUsageType } from "@quarvel/features/usage/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { openUsageLander } from "../openUsage";
import { DataUsageDateFilterBottomSheet } from "../parts/DataUsageDateFilterBottomSheet";
import { UsagePage } from "../parts/UsagePage";
import { UsageSummary } from "../parts/UsageSummary";
import { WhenLoaded } from "../parts/WhenLoaded";
import { text } from "../texts";
import { InternetAccordion } from "./InternetAccordion";
import { useAccountUsagePage } from "./useAccountUsagePage";
import { WirelessAccordions } from "./WirelessAccordions";

export default function AccountUsageLanderPage({ route }: ScreenProps<"AccountUsageLander">) {
  const styles = useStyles();
  const page = useAccountUsagePage(route.params);
  const { tabs, tab, ban, range, load, wirelessUsage, internetFilter, handleAccordionPress: onPress } = page;
  // With no account of either kind the hook still answers WIRELESS, so the page has a tab to draw
  // in that case too.
  const isWireless = tab === DataUsageType.WIRELESS;
  // Wireless usage is kept by range and then by line, so the entry for the account as a whole is
  // picked here. The internet filter needs no such step, as the hook asked for it with the range
  // already set. Until wireless usage arrives the filter is undefined.
  const filter = isWireless ? wirelessUsage?.filters[range][ACCOUNT_CTN_HOUSE] : internetFilter;

  // The tab control appears when there are two kinds to choose between. InternetAccordion is keyed
  // by ban, so choosing another home mounts it anew and nothing held below it carries over from
  // the last home.
  return (
    <UsagePage titleKey="accountUsagePageTitle">
      {tabs.length > 1 && (
        <View style={styles.tabs}>
          <SegmentedControl
            shouldFitContentWidth
            segments={tabs.map((id) => ({ id, label: text(`dataUsage.tabs.${id}`) }))}
            startSegmentById={tab}
            onChange={({ id }) => page.handleTabPress(id)}
          />
        </View>
      )}
      <UsageSummary
        range={range}
        filter={filter}
        isLoaded={load.state === "loaded"}
        onChangeRange={page.openSheet}
      />
      <WhenLoaded load={load} heights={isWireless ? [104, 104, 104] : [336]}>
        <View style={styles.sections}>
          {isWireless ? (
            <WirelessAccordions usage={wirelessUsage} range={range} onPress={onPress} />
          ) : (
            <InternetAccordion key={ban} filter={internetFilter} onPress={onPress} />
          )}
          <SummaryFooter
            description={text("dataUsage.footer")}
            ctaText={text(`dataUsage.seeGraph.${tab}`)}
            onPress={() => openUsageLander(tab, ban)}
          />
        </View>
      </WhenLoaded>
      <DataUsageDateFilterBottomSheet {...page.sheet} />
    </UsagePage>
  );
}

/**
 * Gets its words and its press from the page, so the tab and the ban stay out of it.
 */
function SummaryFooter({
  description,
  ctaText,
  onPress,
}: {
  description: string;
  ctaText: string;
  onPress(): void;
}) {
  const styles = useStyles();
  return (
    <View testID="summaryFooter" style={styles.footer}>
      <Text styleName="bodyXsRegular" text={description} customStyle={styles.note} />
      <Button testID="summaryFooter-action-button" label={ctaText} onPress={onPress} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  tabs: { paddingHorizontal: Space.lg, paddingBottom: Space.lg },
  sections: { padding: Space.lg, gap: Space.sm },
  footer: { marginTop: Space.sm, gap: Space.md },
  note: { textAlign: "center", color: colors.textLegal },
}));
