/*
 * Holds small screens that show a fact or two read from a service and offer one action. The values
 * are read while drawing, not kept in React state, so a screen shows a change only when something
 * makes it draw again.
 */
import { ctnOverrides } from "@quarvel/core/utils/overrides";
import { PersonalAssistantScreens } from "@quarvel/features/call-assistant/names";
import { ButtonRow, ToolPage, useConfigScreenStylesWithColors } from "@quarvel/features/debug/rows";
import { MessageCenterScreenName } from "@quarvel/features/notifications/messages";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useState } from "react";
import { Text, View } from "react-native";

/**
 * An empty string counts as missing too and is shown as "None".
 */
function Fact({ title, value }: { title: string; value?: string }) {
  const { rowSubtitle, rowTitle } = useConfigScreenStylesWithColors();
  return (
    <View>
      <Text style={rowSubtitle}>{title}</Text>
      <Text style={rowTitle}>{value || "None"}</Text>
    </View>
  );
}

/** The phone's own number, as the mobile network tells it. */
export function KobrixScreen() {
  // The number lives in the service, outside React. A fresh `{}` differs from the last one by
  // identity, so setting it forces a redraw, which reads number and kind again once `init` calls
  // back.
  const [, drawAgain] = useState({});
  return (
    <ToolPage>
      <Fact title="Number" value={kobrixService.ctn} />
      <Fact title="Kind of number" value={kobrixService.ctnType} />
      <ButtonRow title="Ask again" onPress={() => void kobrixService.init(() => drawAgain({}))} />
    </ToolPage>
  );
}

/** The call assistant shows the calls of the line set among the runtime tools. */
export const CallAssistantScreen = () => (
  <ToolPage>
    <Fact title="Line in place of the customer's" value={ctnOverrides.getPrimaryCtn()} />
    <ButtonRow
      title="Open the call assistant"
      onPress={() => rootNavigation.navigate(PersonalAssistantScreens.PERSONAL_ASSISTANT)}
    />
  </ToolPage>
);

/**
 * Nothing to show here, just a way in through the root navigation.
 */
export const MessagesScreen = () => (
  <ToolPage>
    <ButtonRow
      title="Open the messages"
      onPress={() => rootNavigation.navigate(MessageCenterScreenName.MAIN)}
    />
  </ToolPage>
);
