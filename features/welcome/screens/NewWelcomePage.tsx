import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { WelcomeHero } from "./WelcomeHero";

const HOME_UNAUTHENTICATED_SKELETON_ID = "home-unauth-skeleton";

export function NewWelcomePage() {
  const { uiRibbonBackgroundGray } = useColors();
  return (
    <View style={{ flex: 1, backgroundColor: uiRibbonBackgroundGray }}>
      <SkeletonPage
        pageName="welcome"
        skeletonId={HOME_UNAUTHENTICATED_SKELETON_ID}
        shouldUseGetSkeletonV2
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        ListHeaderComponent={<WelcomeHero />}
        // The sign-in above is what matters here; it does without the cards.
        errorPage={<View />}
        sectionListProps={{ contentContainerStyle: { paddingBottom: Space.lg } }}
      />
    </View>
  );
}
