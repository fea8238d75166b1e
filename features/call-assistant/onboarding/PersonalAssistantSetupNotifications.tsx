/*
 * Invites the customer to allow notifications, as the last step of the onboarding. The page waits
 * for the labels query to answer or fail; after a failure the app's own words are enough to show
 * it. `Question` gets its main button from `useNotificationPermission`, and which button that is
 * decides whether a press leaves the flow or opens the app's settings. Until the matter is
 * settled, a second button lets the customer skip it.
 */
import { wordsOver } from "@quarvel/core/i18n";
import {
  type ScreenLabels,
  useGetLabelsAndAnalyticsByScreenIdQuery,
} from "@quarvel/features/call-assistant/common";
import { ScreenIds } from "@quarvel/features/call-assistant/names";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { openAppSettings } from "@quarvel/platform/links";
import { Button } from "@quarvel/ui/design-system/button";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { Spacing } from "@quarvel/ui/theme";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { Filling } from "./Filling";
import { OnBoardingFooter } from "./OnBoardingFooter";
import { OnBoardingPanel } from "./OnBoardingPanel";
import type { NotificationPage } from "./records";
import { ownNotificationPage } from "./texts";
import { useNotificationPermission } from "./useNotificationPermission";

/** The assistant is on. Without notifications its calls would pass unseen. */
export function PersonalAssistantSetupNotifications() {
  const { data, isError } = useGetLabelsAndAnalyticsByScreenIdQuery(ScreenIds.NOTIFICATIONS);
  // The cast gives the answer this page's type. Nothing checks it at run time.
  const sent = data as ScreenLabels<NotificationPage> | undefined;
  // `false` as long as there is neither an answer nor an error, which keeps the spinner. After an
  // error `sent` can be undefined: no analytics are spread then, and `wordsOver` gets no labels.
  // The memo keeps the page the same object between renders, which `Question` relies on when it
  // compares buttons.
  const page = useMemo(
    () => (sent || isError) && { ...sent?.analytics, ...wordsOver(ownNotificationPage(), sent?.labels) },
    [sent, isError],
  );
  return <OnBoardingPanel>{page ? <Question page={page} /> : <LoadingSpinner />}</OnBoardingPanel>;
}

/**
 * A component of its own, because its hook needs a finished page and a hook must not be called
 * behind a condition.
 */
function Question({ page }: { page: NotificationPage }) {
  const button = useNotificationPermission(page);
  // Compared by identity, not by title: the hook has to hand back this very `continueCta`. A copy
  // with the same words would count as not done, and a press would open the settings.
  const isDone = button === page.continueCta;
  return (
    <Filling>
      <View style={styles.picture}>
        <MyQuarvelPictograms.Bell size={96} />
      </View>
      <OnBoardingFooter
        title={page.title}
        subtitle={page.description}
        nextButton={button}
        // The system asks only once: from then on its settings alone can change the answer.
        onPress={isDone ? leaveFlow : () => void openAppSettings()}
      />
      {!isDone && (
        <View style={styles.skip}>
          <Button
            variant="frameless"
            label={page.skipCta.title}
            onPress={() => {
              // This button stands outside of `OnBoardingFooter`, which reports just its own
              // click, so the report is made here.
              reportClick(page.skipCta.linkClick);
              leaveFlow();
            }}
          />
        </View>
      )}
    </Filling>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  skip: { alignItems: "center", marginTop: Spacing.XS },
});
