/*
 * Shows a title over the chat and call buttons of a page's help. Chat requests are marked as
 * coming from the footer, and calls go to the phone number that was passed in.
 */
import { openPhone } from "@quarvel/core/utils/urls";
import { ChatLocation, requestChat } from "@quarvel/features/chat/entry";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MoreHelpButtons } from "@quarvel/ui/library/buttons/help";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

export interface Help {
  title?: string;
  chatMessage?: string;
  callUsMessage?: string;
  phoneNumber?: string;
}

/**
 * `callUsMessage` is handed on only with a phone number, so words that offer a call never appear
 * without one to dial.
 */
export function HelpOptions({ title, chatMessage, callUsMessage, phoneNumber = "" }: Help) {
  return (
    <View style={styles.help}>
      <Words isTitle styleName="headingSmBold" text={title} />
      <MoreHelpButtons
        chatText={chatMessage}
        callText={phoneNumber && callUsMessage}
        onPressChat={() => requestChat(ChatLocation.FOOTER)}
        onPressCall={() => openPhone(phoneNumber)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ help: { gap: Space.sm } });
