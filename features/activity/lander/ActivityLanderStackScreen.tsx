/*
 * Builds the activity tab's stack: the dashboard as first page, then the screens that the tab's
 * host passes in, then those shared between tabs. The header is transparent and has no back
 * button, as this page is the root of its stack.
 */
import { ActivityLanderStackScreenName } from "@quarvel/features/activity/names";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { getZidaruduTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { type TabStackProps, tabTitle } from "@quarvel/frame/navigation/tab-stacks";
import { ActivityLanderDashboardPage } from "./ActivityLanderDashboardPage";

/**
 * Created once for the module. A navigator made during render would be a new component type each
 * time, and its navigation state would be lost.
 */
const Stack = createAppStackNavigator();

/**
 * One object serves the four header buttons that this page hides.
 */
const hidden = { hideButton: true };
const Ground = flatBackground("FLOATING_CARD", {});

const activityLanderOptionsBuilder = (): HeaderOptions => ({
  title: tabTitle(ZidaruduTabScreenName.CONTROLS),
  headerShown: true,
  headerTransparent: true,
  headerBackground: Ground,
  headerBackButtonShown: false,
  headerButtonsOptions: { cart: hidden, chat: hidden, save: hidden, search: hidden },
});

/** The activity tab. The pages that its cards open register themselves as shared screens. */
export default function ActivityLanderStackScreen({ getStackScreens }: TabStackProps) {
  // The further screens are added by calling functions, not by rendering components, because a
  // navigator accepts only screens, groups and fragments as direct children.
  return (
    <Stack.Navigator initialRouteName={ActivityLanderStackScreenName.ACTIVITY_LANDER_PAGE}>
      <Stack.Screen
        name={ActivityLanderStackScreenName.ACTIVITY_LANDER_PAGE}
        component={ActivityLanderDashboardPage}
        options={activityLanderOptionsBuilder}
        initialParams={{ addHeaderHeightPadding: true }}
      />
      {getStackScreens?.(Stack)}
      {getZidaruduTabSharedScreens(Stack)}
    </Stack.Navigator>
  );
}
