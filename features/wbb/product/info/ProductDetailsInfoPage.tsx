/*
 * Shows the details that came with the navigation as a list of accordions, without reading the
 * feed itself. Each accordion holds content chosen by the shape of its data and, where there are
 * specifications, a button that leads on to their screen. The page load is reported once, by the
 * index in the route.
 */
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { type PdpInfoDetails, WbbStackScreenName } from "@quarvel/features/wbb/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page } from "@quarvel/frame/pages/plain-page";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { createPDPInfoPageLoadAnalyticIDs } from "../analyticsIds";
import { productTestIds } from "../testIds";
import { PdpInfoDescriptionCard, PdpInfoListCards, PdpInfoWarningCards } from "./infoCards";
import { isWbbPdpInfoDescription, isWbbPdpInfoWarningCards } from "./infoData";

/** What there is to know about the equipment, or about the offer. The first chapter is open. */
export function ProductDetailsInfoPage({ route }: ScreenProps<"WbbPdpInfo">) {
  // The details may be missing from the parameters, and the list is then empty. When the page is
  // opened from `EquipmentDetailsButton`, `index` is the place of the pressed button among its
  // siblings, not that of an accordion in here.
  const { pdpInfoData = [], index } = route.params;
  const { pageLoad } = useWbbAnalytics();
  // biome-ignore lint/correctness/useExhaustiveDependencies: reported once, when the page opens
  useEffect(() => pageLoad(createPDPInfoPageLoadAnalyticIDs(index)), []);

  return (
    <Page>
      <View testID={productTestIds.WbbPdpInfoPageFlatListTestId}>
        {pdpInfoData.map((item, position) => (
          <PdpInfoDetailsItem key={item.title ?? String(position)} item={item} isOpen={position === 0} />
        ))}
      </View>
    </Page>
  );
}

function PdpInfoDetailsItem({ item, isOpen }: { item: PdpInfoDetails; isOpen: boolean }) {
  // `specifications` has a title of its own, apart from the accordion's. It labels the button and
  // is passed on as the title of the screen that the button opens.
  const { title, specifications } = item;
  return (
    <Accordion headerText={title} expanded={isOpen} showBottomDivider withHeaderPadding={false}>
      <View style={styles.content}>
        <InfoContent {...item} />
        {specifications && (
          <Button
            variant="secondary"
            size="small"
            label={specifications.title}
            onPress={() =>
              rootNavigation.navigate(WbbStackScreenName.WBB_SPECIFICATIONS, {
                title: specifications.title,
                specifications,
              })
            }
          />
        )}
      </View>
    </Accordion>
  );
}

/**
 * Tests the data for a description first and for warning cards next; what matches neither is drawn
 * as list cards. A new kind of data needs a check of its own before the last return, or it would
 * end up there as a list.
 */
function InfoContent({ data }: PdpInfoDetails) {
  if (isWbbPdpInfoDescription(data)) return <PdpInfoDescriptionCard data={data} />;
  if (isWbbPdpInfoWarningCards(data)) return <PdpInfoWarningCards data={data} />;
  return <PdpInfoListCards data={data} />;
}

const styles = StyleSheet.create({ content: { gap: Space.md } });
