import { VozidiStackScreenName } from "@quarvel/features/assistant/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { Keyboard } from "react-native";

const { VOZIDI_NAVIGATOR, VOZIDI_CHAT } = VozidiStackScreenName;

export const showConversation = () => rootNavigation.navigate(VOZIDI_NAVIGATOR, { screen: VOZIDI_CHAT });

/** Closes the screen that holds the assistant's stack, and with it a doorway beneath the conversation. */
export function leaveAssistant(
  holder: Pick<NavigationProp<ParamListBase>, "isFocused" | "goBack"> | undefined,
): void {
  // Its buttons can still be pressed while it slides away.
  if (!holder?.isFocused()) return;
  Keyboard.dismiss();
  holder.goBack();
}
