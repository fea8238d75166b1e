/*
 * Shows the home skeleton page and ties it to what surrounds it. The walkthrough gets a way to
 * bring the list to its top, and the list's visibility events are written into the route's params,
 * from which the header's options are built. A failed load shows `HomeErrorHandler`, an empty one
 * `EmptyHome`.
 */
import { EmptyHome } from "@quarvel/features/home/empty-home";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { WELCOME_CENTER_CARD_NAME } from "@quarvel/frame/pages/skeleton-page/account-overview";
import type { ViewableItemsChanged } from "@quarvel/frame/pages/skeleton-page/list";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { PageName, walkthroughManager } from "@quarvel/frame/prompts/walkthrough";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useRef } from "react";
import { type FlatList, View } from "react-native";
import { HomeErrorHandler } from "./HomeErrorHandler";
import { HOME_SKELETON_ID } from "./names";

/** The first screen of the older home tab. */
export function HomeTab({ route, navigation }: ScreenProps<"MainFeed">) {
  const { uiRibbonBackgroundGray: backgroundColor } = useColors();

  // Filled through `sectionListProps` below; the callback reads it only when called, and does
  // nothing while no list is mounted.
  const list = useRef<FlatList>(null);
  // The result of `prepareBy` goes back to React as the effect's cleanup. The jump is not
  // animated, so no scrolling is under way when the walkthrough goes on.
  useEffect(
    () =>
      walkthroughManager.prepareBy(PageName.HOME_PAGE, () =>
        list.current?.scrollToOffset({ offset: 0, animated: false }),
      ),
    [],
  );

  // The header turns to glass while it lies over the welcome card.
  const followWelcomeCard: ViewableItemsChanged = ({ changed }) => {
    // When the welcome card is not among the changed items, the param keeps its last value. Items
    // without a `name` are passed over.
    const card = changed.find(({ item }) => "name" in item && item.name === WELCOME_CENTER_CARD_NAME);
    if (card) navigation.setParams({ isWelcomeCardViewable: card.isViewable });
  };

  return (
    <View style={{ flex: 1, backgroundColor }} testID="skeletonPageContainer">
      <SkeletonPage
        pageName={Pages.HOME}
        skeletonId={HOME_SKELETON_ID}
        shouldUseGetSkeletonV2
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        errorPage={<HomeErrorHandler />}
        emptyPage={<EmptyHome />}
        originator={route.params?.originatingLink}
        onViewableItemsChanged={followWelcomeCard}
        sectionListProps={{ ref: list }}
      />
    </View>
  );
}
