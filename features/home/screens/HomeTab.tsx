/*
 * Shows the home page as a skeleton page that fills its tab. The link that led here is passed on
 * as the originator, and a redirect goes to the main page through the root navigation.
 */
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { View } from "react-native";
import { HOME_SKELETON_ID, MAIN_PAGE } from "./screenNames";

interface HomeTabProps {
  /**
   * The tab can be opened without params, in which case the originator is undefined.
   */
  route: { params?: { originatingLink?: LinkDescriptor } };
}

export function HomeTab({ route }: HomeTabProps) {
  return (
    <View style={{ flex: 1 }} testID="skeletonPageContainer">
      <SkeletonPage
        pageName={Pages.HOME}
        skeletonId={HOME_SKELETON_ID}
        shouldUseGetSkeletonV2
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
        originator={route.params?.originatingLink}
      />
    </View>
  );
}
