/*
 * Builds the header options for the speed test's screens. The first builder starts from a shared
 * base and varies the right side: nothing on the history screen, a history button where there are
 * entries to show, and no button otherwise. The second builder gives a plain titled header and
 * shares nothing with that base.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import {
  type InternetCardAndHistory,
  type SpeedTestParams,
  SpeedTestStackScreenName,
  type WirelessCardAndHistory,
} from "@quarvel/features/speed-test/names";
import { text } from "@quarvel/features/speed-test/texts";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { HistorySvgIcon } from "@quarvel/ui/icons/nav";
import { BackHeader } from "./BackHeader";

const DetailPageHeaderBackground = flatBackground("FLOATING_CARD", { elevation: 0, borderBottomWidth: 0 });

const { SPEED_TEST_HISTORY } = SpeedTestStackScreenName;

interface SpeedTestHeader {
  route: { name: string; params?: SpeedTestParams };
  title: string;
  cardAndHistory?: InternetCardAndHistory | WirelessCardAndHistory;
  closeStack: () => void;
}

export function speedTestOptionsBuilder({
  route,
  title,
  cardAndHistory,
  closeStack,
}: SpeedTestHeader): HeaderOptions {
  const { ban, goTap, isWireless, backNavigationScreen } = route.params ?? {};
  const base: HeaderOptions = {
    headerShown: true,
    // The arrow receives the stack's closeStack, so it leaves the test as a whole.
    headerLeft: () => <BackHeader {...{ isWireless, backNavigationScreen, closeStack }} />,
    title,
    headerBackground: DetailPageHeaderBackground,
    headerRightShown: true,
  };
  // Returned before history is looked at, since that screen needs no button leading to itself.
  if (route.name === SPEED_TEST_HISTORY)
    return { ...base, title: "", headerRightShown: false, headerBackButtonShown: false };
  // One tab with one entry is enough. Data still loading and tabs that are all empty both count as
  // no history.
  const hasHistory = Object.values(cardAndHistory?.history ?? {}).some((tab) => tab?.data?.length);
  if (!hasHistory || goTap) return { ...base, headerButtonsOptions: { hideAllButtons: true } };

  // The click to report comes with the card's data and may be absent; the history opens either
  // way.
  function openHistory() {
    const historyClick = cardAndHistory?.analytics?.historyClick;
    if (historyClick) AnalyticsManager.sendRNLinkClick(historyClick);
    rootNavigation.navigate(SPEED_TEST_HISTORY, { ban });
  }
  return {
    ...base,
    headerButtonsOptions: {
      hideAllButtons: true,
      customButton: { text: text("speedTest.history"), Icon: HistorySvgIcon, onPress: openHistory },
    },
  };
}

/**
 * Turns on the header's own back button, where the base above puts BackHeader in headerLeft.
 */
export const zidaRuduSpeedTestOptionsBuilder = (title: string): HeaderOptions => ({
  title,
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
});
