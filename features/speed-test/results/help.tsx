import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { ChatLocation, requestChat } from "@quarvel/features/chat/entry";
import { FooterLayout } from "@quarvel/features/home-network/support-cards";
import { speedTestClick, useSpeedTestMetaDataQuery } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

/** For the message of a result that disappoints. */
export const chatLink = () => ({
  text: text("speedTest.help.chat"),
  onPress() {
    AnalyticsManager.sendRNLinkClick(speedTestClick("Chat_With_Us", "results"));
    requestChat(ChatLocation.FOOTER);
  },
});

/** The ways to a person. The number to call is the account's, so a guest has none. */
export function ResultsFooter({ ban }: { ban: string }) {
  const { currentData } = useSpeedTestMetaDataQuery(ban, { skip: !ban });
  return (
    <View style={styles.footer}>
      <FooterLayout
        content={{
          eyebrowText: text("speedTest.help.eyebrow"),
          chatText: text("speedTest.help.chat"),
          findStoreText: text("speedTest.help.store"),
          callText: text("speedTest.help.call"),
          customerServiceNumber: currentData?.customerServiceNumber,
          adb_reporting: { linkPosition: LinkPosition.FOOTER },
        }}
      />
    </View>
  );
}

// The footer brings an inset of its own.
const styles = StyleSheet.create({ footer: { marginHorizontal: -Space.md } });
