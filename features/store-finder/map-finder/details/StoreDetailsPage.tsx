/*
 * Shows one store in the sheet: its name and address, the my-store button, its picture, hours and
 * services. The store comes from openStore with the navigation, the labels and analytics from the
 * route's initial parameters. Leaving the page clears the selected store, whichever way it is
 * left, because this hangs on the beforeRemove event and not on the cross. The effect hands back
 * the listener's own unsubscribe function as its cleanup.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { getAppDispatch } from "@quarvel/core/store";
import type { StoreFinderAnalytics } from "@quarvel/features/store-finder/names";
import { resetSelectedStore, sendLinkClickAnalytics } from "@quarvel/features/store-finder/records";
import { Button } from "@quarvel/ui/design-system/button";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { SheetRouteProps } from "../sheetRoutes";
import { text } from "../texts";
import { MyStoreButton } from "./MyStoreButton";
import { StoreHoursDetails } from "./StoreHoursDetails";
import { StoreInformation } from "./StoreInformation";
import { StoreServicesList } from "./StoreServicesList";
import { StoreThumbnail } from "./StoreThumbnail";

/**
 * Sends nothing when the page data carries no report for this page.
 */
function sendStoreDetailsPageLoadAnalytics(analytics: StoreFinderAnalytics | undefined) {
  const pageLoad = analytics?.findStoreDetails?.pageLoad;
  if (pageLoad) AnalyticsManager.sendRNPageLoad(pageLoad);
}

export function StoreDetailsPage({ route, navigation }: SheetRouteProps<"StoreDetailsFS">) {
  // The labels may be missing altogether; the empty default lets them be read below, each as
  // undefined.
  const { store, storeDetailsLabels: labels = {}, analytics } = route.params;
  const isTextLarge = useIsTextLarge();
  // Depends on the analytics alone, so a change of store while the page stays open does not by
  // itself send another page load.
  useEffect(() => sendStoreDetailsPageLoadAnalytics(analytics), [analytics]);
  // By the cross, or by the phone's own way back.
  useEffect(
    () => navigation.addListener("beforeRemove", () => void getAppDispatch()(resetSelectedStore())),
    [navigation],
  );

  // Reports the press and goes back. The selected store is not reset here: going back removes the
  // page, and the listener above does it then.
  function close() {
    sendLinkClickAnalytics(analytics?.findStoreDetails?.closeXAnalyticsLinkClick);
    // The list normally lies beneath this page. The check keeps the call from being made when
    // there is nothing to go back to.
    if (navigation.canGoBack()) navigation.goBack();
  }

  return (
    <View style={styles.page}>
      <Button
        type="icon"
        variant="frameless"
        icon={() => <MyQuarvelIcons.CloseCircleFilled size={32} colorKey="uiButtonsPrimaryBg" />}
        accessibilityLabel={text("storeMap.close")}
        onPress={close}
        style={styles.close}
      />
      {/* Another store begins at its top, with its hours folded. */}
      <ScrollView
        key={`${store.storeId} ${store.storeName}`}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View style={[styles.top, !isTextLarge && styles.sideBySide]}>
          <View style={[styles.facts, !isTextLarge && styles.wide]}>
            <StoreInformation storeName={store.storeName} storeLocation={store.storeLocation} />
            <MyStoreButton
              store={store}
              myStoreLabel={labels.myPreferredStore}
              setStoreLabel={labels.setStore}
              analytics={analytics}
            />
          </View>
          <StoreThumbnail imageUrl={store.storeFrontImageUrl} />
        </View>
        <StoreHoursDetails
          title={labels.hoursLabel}
          currentStoreStatus={store.currentStoreStatus}
          storeHours={store.mappedHours}
        />
        <StoreServicesList store={store} analytics={analytics} />
      </ScrollView>
    </View>
  );
}

/**
 * At usual text sizes, sideBySide puts the facts and the picture in one row, and wide gives the
 * facts the width that the picture leaves. With large text both are left off, and the picture
 * moves below the facts.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { alignSelf: "flex-end", marginRight: Space.sm },
  content: { gap: Space.lg, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
  top: { gap: Space.md },
  sideBySide: { flexDirection: "row" },
  facts: { alignItems: "flex-start", gap: Space.sm },
  wide: { flex: 1 },
});
