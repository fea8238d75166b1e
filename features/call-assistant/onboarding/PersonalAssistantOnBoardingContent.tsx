/*
 * Lays the onboarding pages side by side in a horizontal scroll view, each as wide as the window.
 * `pageIndex` says which one is in view: a swipe changes it through `usePaging`, a next button
 * through `onNext`, and the pages beside it are put out of reach for accessibility. On the last
 * page the button starts the activation instead. If that succeeds, the notifications page takes
 * this screen's place; if it fails, a toast says so and the customer stays here.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import { until } from "@quarvel/core/utils/pure";
import { failureToast } from "@quarvel/features/call-assistant/common";
import { changeAssistant } from "@quarvel/features/call-assistant/lander";
import { PersonalAssistantOnBoardingStackScreenName as Screen } from "@quarvel/features/call-assistant/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { outOfReach } from "@quarvel/platform/accessibility";
import { usePaging } from "@quarvel/ui/library/paging";
import { showToast } from "@quarvel/ui/library/toast";
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { getOnboardingAnalytics } from "./getOnboardingAnalytics";
import { OnBoardingPanel } from "./OnBoardingPanel";
import { ActivatePageContent, InfoPageContent, OnBoardingCallScreeningPage, ReportingPage } from "./pages";
import { useGetOnBoardingDataQuery, useLazyActivatePhoneLineQuery } from "./state";

/** Four pages to swipe through; the last one switches the assistant on. */
export function PersonalAssistantOnBoardingContent({
  navigation,
}: ScreenProps<"PersonalAssistantOnBoardingContent">) {
  const { data } = useGetOnBoardingDataQuery();
  const { width } = useWindowDimensions();
  const [pageIndex, setPageIndex] = useState(0);
  // One slot for each page, which the page fills through `handleSwipeAnalytics`. It is a ref, so
  // filling it causes no new render.
  const swipeReports = useRef<(LinkClick | undefined)[]>([]);
  const { scrollView, ...paging } = usePaging({
    step: width,
    index: pageIndex,
    onIndexChange(next) {
      // Only a move forward is reported, with the slot of the page being left: from 1 to 2 sends
      // slot 1, from 2 back to 1 sends nothing. `onNext` sets the index directly and does not pass
      // through here.
      if (next > pageIndex) reportClick(swipeReports.current[pageIndex]);
      setPageIndex(next);
    },
  });
  usePageLoad(getOnboardingAnalytics(data, pageIndex));

  // A lazy query sends nothing until it is triggered, so opening these pages does not activate
  // anything. `unwrap` makes a failed request reject instead of resolving with an error inside.
  const [activatePhoneLine] = useLazyActivatePhoneLineQuery();
  const activation = useSend(
    () =>
      changeAssistant(
        "ACTIVE",
        () => until(activatePhoneLine({ isActivated: true }).unwrap()),
        data?.activatePage.activateFormResponse,
      ),
    {
      isFinal: true,
      // `replace` takes these pages off the stack, so going back from the notifications does not
      // lead to an activation that is already done.
      onSent: () => navigation.replace(Screen.ON_BOARDING_SETUP_NOTIFICATIONS_PAGE),
      tellFailure: (error) => showToast(failureToast(error)),
    },
  );

  // Ties both callbacks to a page's place: `propsOf(1)` moves on to 2 and fills slot 1. The number
  // has to match the position in `pages`, or a swipe would report another page's click.
  const propsOf = (index: number) => ({
    onNext: () => setPageIndex(index + 1),
    handleSwipeAnalytics(linkClick?: LinkClick) {
      swipeReports.current[index] = linkClick;
    },
  });
  // The activation page sets its own `onNext` after the spread, and the order matters: with the
  // one from `propsOf(3)` the button would ask for index 4, where there is no page.
  const pages = [
    <OnBoardingCallScreeningPage key="screening" {...propsOf(0)} />,
    <ReportingPage key="reporting" page={data?.reportingPage} {...propsOf(1)} />,
    <InfoPageContent key="info" page={data?.infoPage} {...propsOf(2)} />,
    <ActivatePageContent
      key="activation"
      page={data?.activatePage}
      {...propsOf(3)}
      onNext={activation.send}
      isSending={activation.isSending}
    />,
  ];
  return (
    <OnBoardingPanel>
      <ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        {...paging}
        style={styles.pages}
        contentContainerStyle={styles.row}
      >
        {pages.map((page, index) => (
          <View key={page.key} {...outOfReach(index !== pageIndex)} style={[styles.page, { width }]}>
            {page}
          </View>
        ))}
      </ScrollView>
    </OnBoardingPanel>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  // Browsers would make the pages no higher than their content.
  row: { height: "100%" },
  page: { height: "100%" },
});
