/*
 * Shows the state of the phone's connection at the top and, once a situation is known, the
 * server's advice cards under it. `useNetworkHealthMonitoring` feeds both parts: `HealthOfPhone`
 * draws the situation, and its state also serves as the key of the skeleton page. On the side, the
 * page sets its own header and may ask a returning visitor for feedback.
 */
import { storage } from "@quarvel/core/storage";
import { useAppSelector } from "@quarvel/core/store";
import { selectNetworkHealthLabels } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useTriggerfeedbackModal } from "@quarvel/frame/prompts/feedback";
import { Hairline } from "@quarvel/ui/design-system/card";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useEffect, useEffectEvent, useLayoutEffect } from "react";
import { ScrollView, View } from "react-native";
import { useNetworkHealthMonitoring } from "./monitoring";
import { NETWORK_HEALTH_PAGE, NETWORK_HEALTH_SKELETON } from "./names";
import { HealthOfPhone } from "./widget/HealthOfPhone";

const VISITED_KEY = "VISITED_NETWORK_HEALTH_PAGE_KEY";
const CardDivider = () => (
  <View style={{ margin: Spacing.L }}>
    <Hairline />
  </View>
);

/**
 * The list sits inside the page's `ScrollView`, which does the scrolling; two nested scrollers in
 * one direction would compete. Being a constant, the object stays the same between renders.
 */
const LIST_SETTINGS = { scrollEnabled: false, ItemSeparatorComponent: CardDivider };

const redirectToMainPage = () => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE);

/** Only who comes back to the page is asked how they like the app. */
async function checkStorageAndTriggerAppFeedback(triggerFeedbackModal: (pageName: string) => unknown) {
  // The first visit finds false and stores true; from the second on, the stored flag sets off the
  // prompt. Nothing here clears it.
  if (await storage.getBoolean(VISITED_KEY, false)) triggerFeedbackModal(NETWORK_HEALTH_PAGE);
  else await storage.set(VISITED_KEY, true);
}

export default function NetworkHealthPage({ navigation }: ScreenProps<"NetworkHealthPage">) {
  const styles = useStyles();
  const { situation } = useNetworkHealthMonitoring();
  const title = useAppSelector(selectNetworkHealthLabels)?.networkHealthPageTitle ?? "";
  // A layout effect sets the header before the screen is painted, and runs again when the labels
  // arrive and replace the empty title, or when the style changes.
  useLayoutEffect(
    () => navigation.setOptions({ title, cardStyle: styles.top }),
    [navigation, title, styles.top],
  );

  // The effect runs on mount, yet calls the trigger from the latest render, as `useEffectEvent`
  // provides. `void` drops the promise, because React expects an effect to return nothing or a
  // cleanup function.
  const askForFeedback = useEffectEvent(useTriggerfeedbackModal());
  useEffect(() => void checkStorageAndTriggerAppFeedback((pageName) => askForFeedback(pageName)), []);

  // A change of `situation.state` mounts a new `SkeletonPage`, so advice for the former state does
  // not linger. If the advice fails to load, an empty view takes its place and the health panel
  // stays by itself.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={[styles.top, styles.curved]}>
        <HealthOfPhone situation={situation} expanded />
      </View>
      {situation && (
        <SkeletonPage
          // The advice is for one kind of connection.
          key={situation.state}
          forceRefresh
          pageName={Pages.NETWORK_HEALTH}
          skeletonId={NETWORK_HEALTH_SKELETON}
          shouldUseGetSkeletonV2
          shouldUseGetCardsV2
          sectionListProps={LIST_SETTINGS}
          errorPage={<View />}
          redirectToMainPage={redirectToMainPage}
        />
      )}
    </ScrollView>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.BACKGROUND },
  content: { paddingBottom: Spacing["7XL"] },
  top: { backgroundColor: colors.FLOATING_CARD },
  curved: {
    padding: Spacing.L,
    marginBottom: Spacing.L,
    borderBottomLeftRadius: Spacing.XL,
    borderBottomRightRadius: Spacing.XL,
  },
}));
