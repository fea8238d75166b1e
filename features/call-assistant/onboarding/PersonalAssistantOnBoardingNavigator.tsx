/*
 * Stacks the onboarding screens over a scrim that dims whatever lies beneath. It fixes just the
 * first screen and the look they share; the screens themselves move on, from the intro to the
 * swipeable pages and from there to the notifications.
 */
import { PersonalAssistantOnBoardingStackScreenName as Screen } from "@quarvel/features/call-assistant/names";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { OnBoardingIntroPage } from "./OnBoardingIntroPage";
import { PersonalAssistantOnBoardingContent } from "./PersonalAssistantOnBoardingContent";
import { PersonalAssistantSetupNotifications } from "./PersonalAssistantSetupNotifications";

/**
 * Made once, outside of the component. A stack made during a render would be a new component type
 * each time, and its screens would lose their state.
 */
const Stack = createAppStackNavigator();

/**
 * Both the modal and its card have to be transparent, or they would hide the scrim and the strip
 * that `OnBoardingPanel` leaves free at the top.
 */
const OVER_THE_PAGE = {
  headerShown: false,
  presentation: "transparentModal",
  cardStyle: { backgroundColor: "transparent" },
} as const;

/** Introduces the assistant and switches it on, over the screen that led here. */
export function PersonalAssistantOnBoardingNavigator() {
  const { SCRIM } = useColors();
  return (
    <View style={{ flex: 1, backgroundColor: SCRIM }}>
      <Stack.Navigator initialRouteName={Screen.ON_BOARDING_INTRO} screenOptions={OVER_THE_PAGE}>
        <Stack.Screen name={Screen.ON_BOARDING_INTRO} component={OnBoardingIntroPage} />
        <Stack.Screen name={Screen.ON_BOARDING_PAGE} component={PersonalAssistantOnBoardingContent} />
        <Stack.Screen
          name={Screen.ON_BOARDING_SETUP_NOTIFICATIONS_PAGE}
          component={PersonalAssistantSetupNotifications}
        />
      </Stack.Navigator>
    </View>
  );
}
