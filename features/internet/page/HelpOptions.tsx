import { openPhone } from "@quarvel/core/utils/urls";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MoreHelpButtons } from "@quarvel/ui/library/buttons/help";
import { StyleSheet, View } from "react-native";
import { Words } from "./Words";

export interface Help {
  title?: string;
  chatMessage?: string;
  callUsMessage?: string;
  phoneNumber?: string;
}

export function HelpOptions({ title, chatMessage, callUsMessage, phoneNumber = "" }: Help) {
  return (
    <View style={styles.help}>
      <Words isTitle styleName="headingSmBold" text={title} />
      <MoreHelpButtons
        chatText={chatMessage}
        callText={phoneNumber && callUsMessage}
        onPressChat={() => urlNavigationHandler.navigateToURL(NativeUrl.ZELVO_CHAT)}
        onPressCall={() => openPhone(phoneNumber)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ help: { gap: Space.sm } });
