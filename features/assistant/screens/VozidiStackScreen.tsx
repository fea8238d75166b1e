/*
 * Nests the doorway and the chat in one stack that starts at the doorway unless the navigation
 * names a screen. The chat turns off the back gesture.
 */
import { vozidiModule } from "@quarvel/features/assistant/entry";
import { VozidiStackScreenName } from "@quarvel/features/assistant/names";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { useEffect } from "react";
import { ConversationUIContainer } from "./conversation/ConversationUIContainer";
import { VozidiDoorway } from "./doorway/VozidiDoorway";

const { VOZIDI_DOORWAY, VOZIDI_CHAT } = VozidiStackScreenName;

const Stack = createAppStackNavigator();

/** The assistant's two screens, under the one header of the screen that holds them. */
export default function VozidiStackScreen() {
  // A chat button navigates here without passing through vozidiModule.onUrlNavigate, so the module
  // is started here too; a second call returns at once.
  useEffect(() => vozidiModule.init(), []);
  return (
    <Stack.Navigator
      initialRouteName={VOZIDI_DOORWAY}
      screenOptions={{ headerShown: false, animation: "none" }}
    >
      <Stack.Screen name={VOZIDI_DOORWAY} component={VozidiDoorway} />
      <Stack.Screen
        name={VOZIDI_CHAT}
        component={ConversationUIContainer}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
