/*
 * Puts the skeleton page with a plan's included services into a stack of its own. Its single
 * screen takes title, close button and modal look from the options builder in the headers module,
 * while the page itself only names the skeleton to load and the way out to the main page.
 */
import {
  FiberIncludedServicesStackScreenName,
  fiberIncludedServicesSkeletonId,
} from "@quarvel/features/fiber/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/theme";
import { SafeAreaView } from "react-native-safe-area-context";
import { fiberIncludedServicesStackScreenNavigationHeaderOptionsBuilder } from "./headers";

const Stack = createAppStackNavigator();

/** All that comes with a plan, over the page that told of it. */
export const FiberIncludedServicesStackScreen = () => (
  <Stack.Navigator>
    <Stack.Screen
      name={FiberIncludedServicesStackScreenName.FIBER_INCLUDED_SERVICES}
      component={FiberIncludedServicesPage}
      options={fiberIncludedServicesStackScreenNavigationHeaderOptionsBuilder}
    />
  </Stack.Navigator>
);

/**
 * Only the bottom edge is inset, since the screen's options show a header at the top. The colour
 * lies on the safe area itself, so the strip below the cards has it too.
 */
function FiberIncludedServicesPage() {
  const { FULL_WIDTH_CARD: backgroundColor } = useColors();
  return (
    <SafeAreaView edges={["bottom"]} style={{ flex: 1, backgroundColor }}>
      <SkeletonPage
        skeletonId={fiberIncludedServicesSkeletonId}
        shouldUseGetCardsV2
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
      />
    </SafeAreaView>
  );
}
