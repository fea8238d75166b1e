/*
 * Lets a customer with several homes choose which one the activity tab shows. A choice is
 * dispatched to the store; selectLanderBan reads it back for this switcher and for the page, whose
 * cards then follow. Opening, choosing and closing report to analytics under two paths, the page's
 * and the switcher's.
 */
import { AnalyticsManager, LinkPosition, type PageLoad } from "@quarvel/core/analytics";
import { type RootState, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { BanSwitcher } from "@quarvel/features/home-network/cards";
import {
  selectAccountInfo,
  selectAccounts,
  selectBanLabels,
  selectSelectedBan,
  setSelectedAccount,
} from "@quarvel/features/home-network/household";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

const PAGE_URL = "/myquarvelapp/virtual/controls";
/**
 * The switcher counts as a page of its own, beneath the path of the controls page.
 */
const SWITCHER_URL = `${PAGE_URL}/switchaccount`;

const pageLoadOf = (friendlyPageName: string, locationUrl: string): PageLoad => ({
  friendlyPageName,
  locationUrl,
  pageFunction: "Account Management",
  lineOfBusiness: "Crossproduct",
  flowCode: "NA",
});

const analytics = {
  linkClick: {
    linkName: "Switch account",
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: SWITCHER_URL,
  },
  selectClick: { linkName: "Choose account", linkPosition: LinkPosition.BODY, linkDestinationUrl: PAGE_URL },
  pageLoad: pageLoadOf("Controls switch account", SWITCHER_URL),
};

/** The home that the tab is about: the switcher names the one that the cards show. */
export const selectLanderBan = (state: RootState) =>
  selectSelectedBan(state) ?? selectAccountInfo(state).accountBan;

/** Heads the page for a customer with several homes. */
export function ActivityLanderBanSwitcher() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(selectAccounts);
  // Until a home has been chosen, this is the ban from the account info.
  const selectedBan = useAppSelector(selectLanderBan);
  const labels = useAppSelector(selectBanLabels);

  function choose(ban: string) {
    // The store takes the address together with the ban. An account without one, or a ban not in
    // the list, gives an empty address.
    const address = accounts.find((account) => account.ban === ban)?.address ?? "";
    dispatch(setSelectedAccount({ ban, address }));
  }

  // With one home there is nothing to switch. The return comes after the hooks, which must run on
  // each render.
  if (accounts.length < 2) return null;
  return (
    <View style={styles.place}>
      <BanSwitcher
        {...{ accounts, selectedBan, labels, analytics }}
        onBanChange={choose}
        onClose={() => AnalyticsManager.sendRNPageLoad(pageLoadOf("Controls", PAGE_URL))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { padding: Space.lg } });
