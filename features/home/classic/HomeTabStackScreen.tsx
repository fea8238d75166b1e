/*
 * Builds the home tab's stack, with `HomeTab` as its first screen, followed by the screens that
 * `getStackScreens` adds. The link that opened the tab travels as an initial param to `HomeTab`,
 * which passes it to the page as its originator.
 */
import { HeatMapEvent } from "@quarvel/core/logger";
import { QuantumMetricLibrary } from "@quarvel/core/session-replay";
import { useNotificationQuestion } from "@quarvel/features/home/notification-question";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { AccountOverviewRoute } from "@quarvel/frame/navigation/screen-names";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { useEffect } from "react";
import { HomeTab } from "./HomeTab";
import { mainFeedOptionsBuilder } from "./mainFeedOptionsBuilder";

/**
 * Created outside the component: a new navigator at each render would be a new component type, and
 * React would mount its screens afresh.
 */
const Stack = createAppStackNavigator();

interface HomeTabStackScreenProps extends TabStackProps {
  /** The link that opened the tab. */
  originatingLink?: LinkDescriptor;
}

/** The home tab of the older tab sets. */
export default function HomeTabStackScreen({ getStackScreens, originatingLink }: HomeTabStackScreenProps) {
  useNotificationQuestion();
  // Runs once when the tab mounts, not each time it comes to the front.
  useEffect(() => QuantumMetricLibrary.sendNewPageNamed(HeatMapEvent.HomeTabStackScreenHeatMap), []);

  return (
    <Stack.Navigator initialRouteName={AccountOverviewRoute.MainFeed}>
      <Stack.Screen
        name={AccountOverviewRoute.MainFeed}
        component={HomeTab}
        options={mainFeedOptionsBuilder}
        initialParams={{ originatingLink, addHeaderHeightPadding: true }}
      />
      {getStackScreens?.(Stack)}
    </Stack.Navigator>
  );
}
