/*
 * Sets up the stack of the home tab, with DynamicHome as its initial screen and any further
 * screens from getStackScreens after it. The link that opened the tab travels as an initial param
 * to DynamicHome, which hands it to SkeletonPage as the originator.
 */
import { useNotificationQuestion } from "@quarvel/features/home/notification-question";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { DynamicHome } from "./DynamicHome";
import { dynamicHomeOptionsBuilder } from "./dynamicHomeOptions";
import { DynamicHomeStackScreenName } from "./names";

/**
 * Made once, outside the component: a navigator made on each render would be a new component type,
 * and its screens would lose their state.
 */
const Stack = createAppStackNavigator();

interface DynamicHomeStackScreenProps extends TabStackProps {
  /** The link that opened the tab. */
  originatingLink?: LinkDescriptor;
}

/** The home tab of the generation with widgets. */
export default function DynamicHomeStackScreen({
  getStackScreens,
  originatingLink,
}: DynamicHomeStackScreenProps) {
  // Called here and not in DynamicHome, so it is tied to the whole stack and not to one screen.
  useNotificationQuestion();
  return (
    <Stack.Navigator initialRouteName={DynamicHomeStackScreenName.DYNAMIC_HOME}>
      <Stack.Screen
        name={DynamicHomeStackScreenName.DYNAMIC_HOME}
        component={DynamicHome}
        options={dynamicHomeOptionsBuilder}
        initialParams={{ originatingLink }}
      />
      {getStackScreens?.(Stack)}
    </Stack.Navigator>
  );
}
