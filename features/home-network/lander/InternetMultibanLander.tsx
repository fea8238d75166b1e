/*
 * Draws the internet page of the account that the store has selected, or a notice when there is
 * none. HomeCards asks the server for that home's cards, has its devices read whenever the page
 * gains focus, and hands each card the switches, the ban and whether it is in view. The switcher
 * above the cards dispatches another account; once the selected ban changes, the cards start over
 * for the new home.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import { BanSwitcher } from "@quarvel/features/home-network/cards";
import { loadGatewayStatus } from "@quarvel/features/home-network/gateway";
import { selectAccounts, setSelectedAccount, showDevicesOf } from "@quarvel/features/home-network/household";
import { NoHomeInternet, RowsSkeleton } from "@quarvel/features/home-network/sections";
import { selectInternetAccount } from "@quarvel/features/support/state";
import { loginModule } from "@quarvel/frame/login/module";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { FlatList, View, type ViewToken } from "react-native";
import { entriesOf, type LanderCard, switchesOf } from "./lander";
import { mapToComponent } from "./mapToComponent";
import { useGetInternetLanderQuery } from "./state";
import { text } from "./texts";
import { useWhenSettled } from "./useWhenSettled";

/** Everything about one home, and the place where a customer with several chooses which. */
export function InternetMultibanLander() {
  const styles = useStyles();
  const ban = useAppSelector(selectInternetAccount)?.ban;
  useReportPageOnFocus(() => domivoAnalytics.sendPageLoadAnalytics(domivoAnalytics.INTERNET_PAGE), [ban]);
  // The key ties HomeCards to one home. Another ban mounts it afresh, so its record of the cards
  // in view doesn't pass from one home to the next.
  return <View style={styles.page}>{ban ? <HomeCards key={ban} ban={ban} /> : <NoHomeInternet />}</View>;
}

/**
 * A card counts as in view once half of it shows. This stands outside the component because a
 * FlatList doesn't accept another viewability config while it is mounted.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 50 };

function HomeCards({ ban }: { ban: string }) {
  const styles = useStyles();
  // currentData, unlike data, is undefined until there is an answer for this very ban, so another
  // home's cards can't appear here. When the same home is fetched again, its cards stay on screen.
  const { currentData: lander, error, isFetching, refetch } = useGetInternetLanderQuery(ban);
  const switches = switchesOf(lander ?? {}, useFeatureFlagEnabled("SVC_ENHANCED_DATA_USAGE_CARD"));
  const ctn = loginModule.getCredentials()?.ctn ?? "";
  // The names of the cards in view: keyExtractor uses a card's name as its key, which is what lets
  // isViewable look up item.name here.
  const [inView, setInView] = useState<string[]>([]);
  // It must remain the same function from one render to the next, since FlatList throws when
  // onViewableItemsChanged changes. The empty dependency list is enough because setInView is
  // stable.
  const noteInView = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<LanderCard>[] }) =>
      setInView(viewableItems.map(({ key }) => key)),
    [],
  );

  // Also during a restart: the lists may hold the devices of the home that was in view before.
  useFocusEffect(useCallback(() => showDevicesOf(ban), [ban]));
  // Renews what the focus effect doesn't cover: the cards themselves and the gateway's status.
  useWhenSettled(
    ban,
    useCallback(() => {
      refetch();
      loadGatewayStatus(ban);
    }, [ban, refetch]),
  );

  // With no cards the list shows its empty component: the skeleton while a request runs, otherwise
  // the error page, whose retry is the same refetch.
  const cards = entriesOf(lander?.cards);
  return (
    <FlatList
      data={cards}
      keyExtractor={({ name }) => name}
      renderItem={({ item }) =>
        mapToComponent(item, { ...switches, ban, ctn, isViewable: inView.includes(item.name) })
      }
      initialNumToRender={cards.length}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={noteInView}
      contentContainerStyle={[styles.content, useBottomPaddingStyle()]}
      ListHeaderComponent={<HomeSwitcher ban={ban} />}
      ListEmptyComponent={
        isFetching ? (
          <LanderSkeleton />
        ) : (
          <PageError title={text("internetLander.notLoaded")} error={error} onRetry={refetch} />
        )
      }
    />
  );
}

function HomeSwitcher({ ban }: { ban: string }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(selectAccounts);

  // The switcher reports only a ban, but the action takes the whole account. A ban that is not in
  // the list changes nothing.
  function choose(chosenBan: string) {
    const account = accounts.find((one) => one.ban === chosenBan);
    if (account) dispatch(setSelectedAccount(account));
  }

  // With a single home there is nothing to choose. The return has to come after the hooks, which
  // must run in the same order at each render.
  if (accounts.length < 2) return null;
  return (
    <View style={styles.switcher}>
      <BanSwitcher accounts={accounts} selectedBan={ban} onBanChange={choose} />
    </View>
  );
}

const LanderSkeleton = () => (
  <>
    <RowsSkeleton count={1} />
    <RowsSkeleton count={2} />
    <RowsSkeleton count={3} />
  </>
);

/**
 * flexGrow lets the content fill the screen even when it is short, as with the skeleton or the
 * error page.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
  content: { flexGrow: 1, paddingTop: Space.md },
  switcher: { marginHorizontal: Space.lg, marginBottom: Space.md },
}));
