/*
 * Holds the state of the account usage page: the tab, the home behind each tab, the time range,
 * the date sheet and what is reported. The tab decides which ban counts, the ban decides the
 * range, and the range goes into the request for internet usage. A choice made in the sheet is
 * saved after the sheet's animation, and the page shows as loading until then.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { DataUsageType, type LanderProps } from "@quarvel/features/usage/names";
import { selectTimeRange, useInternetUsage, useWirelessUsage } from "@quarvel/features/usage/state";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { afterInteractions } from "@quarvel/platform/app-state";
import { useEffect, useRef, useState } from "react";
import type { DateFilterOption } from "../parts/DataUsageDateFilterBottomSheet";
import { usePageLoad } from "../parts/usePageLoad";
import { useUsageAccounts } from "../parts/useUsageAccounts";

const { WIRELESS, INTERNET } = DataUsageType;

/** Sends each key's record once while the page is shown. */
function useSendOnce() {
  // Kept in a ref, so that noting a key doesn't draw the page again.
  const sent = useRef(new Set<string>());
  return (key: string, click: LinkClick | undefined) => {
    // A click that has no record yet isn't marked as sent, so a later press can still report it.
    if (!click || sent.current.has(key)) return;
    sent.current.add(key);
    reportClick(click);
  };
}

export function useAccountUsagePage({ ban: openedFor, usageType }: LanderProps = {}) {
  // Both hooks run on every render, whichever tab is in view, as React requires. The ban the page
  // was opened for applies to internet alone.
  const kinds = { [WIRELESS]: useUsageAccounts(WIRELESS), [INTERNET]: useUsageAccounts(INTERNET, openedFor) };
  const tabs = [WIRELESS, INTERNET].filter((kind) => kinds[kind].ban);
  const [chosenTab, setChosenTab] = useState(usageType);
  // A wanted tab without an account gives way to the first that has one: opened for INTERNET with
  // a wireless account alone, the page shows WIRELESS.
  const tab = tabs.find((kind) => kind === chosenTab) ?? tabs[0] ?? WIRELESS;
  const { ban, accounts, choose } = kinds[tab];

  const range = useAppSelector((state) => selectTimeRange(state, ban));
  const wireless = useWirelessUsage(kinds[WIRELESS].ban);
  const internet = useInternetUsage(kinds[INTERNET].ban, range);
  // One set of records serves both tabs, and the wireless one goes first when both have loaded.
  const analytics = wireless.usage?.analytics.accountUsage ?? internet.analytics?.accountUsage;
  const { pageLoad, dateRangeModal } = analytics ?? {};
  usePageLoad(pageLoad);

  const sendOnce = useSendOnce();
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const [pendingSave, setPendingSave] = useState<{ cancel(): void }>();
  // Leaving the page cancels a save that is still waiting.
  useEffect(() => pendingSave?.cancel, [pendingSave]);

  function handleDateFilterBottomSheetLaunch() {
    setIsSheetVisible(true);
    reportClick(dateRangeModal?.sourceClick);
    AnalyticsManager.sendRNPageLoad(dateRangeModal?.pageLoad);
  }

  function handleDateFilterBottomSheetClose() {
    setIsSheetVisible(false);
    reportClick(dateRangeModal?.closeClick);
    AnalyticsManager.sendRNPageLoad(pageLoad);
  }

  function handleSaveTimeframe({ key, label }: DateFilterOption, chosenBan: string) {
    setIsSheetVisible(false);
    // Saving what is already chosen just closes the sheet, with no loading and no report.
    if (key === range && chosenBan === ban) return;
    // Drawing the new lists would make the sheet stutter on its way out.
    setPendingSave(
      afterInteractions(() => {
        // The choice is made before the wait is cleared, so the page doesn't return to the old
        // lists in between.
        choose(chosenBan, key);
        setPendingSave(undefined);
      }),
    );
    // The option's label is added to the link name: "save" with "Week" is sent as "save_Week".
    // Without a record, undefined is passed on.
    const click = dateRangeModal?.ctaClick;
    AnalyticsManager.sendRNLinkClick(click && { ...click, linkName: `${click.linkName}_${label}` });
    AnalyticsManager.sendRNPageLoad(pageLoad);
  }

  function handleTabPress(itemName: string) {
    // The control hands back a plain string, so it is matched against the tabs that are there, and
    // others are ignored.
    const pressed = tabs.find((kind) => kind === itemName);
    if (!pressed) return;
    setChosenTab(pressed);
    // The time range goes along to the other tab.
    kinds[pressed].choose(kinds[pressed].ban, range);
    sendOnce(pressed, analytics?.tabClicks?.[pressed]);
  }

  const { state, retry } = tab === WIRELESS ? wireless : internet;
  return {
    tabs,
    tab,
    ban,
    range,
    wirelessUsage: wireless.usage,
    internetFilter: internet.filter,
    load: { state: pendingSave ? "loading" : state, retry } as const,
    handleTabPress,
    // The accordions share one key, so the first press on one of them is reported and presses on
    // the rest are not.
    handleAccordionPress: () => sendOnce("accordion", analytics?.dataActivityCardClick),
    openSheet: handleDateFilterBottomSheetLaunch,
    sheet: {
      isVisible: isSheetVisible,
      range,
      ban,
      accounts,
      onClose: handleDateFilterBottomSheetClose,
      onSave: handleSaveTimeframe,
    },
  };
}
