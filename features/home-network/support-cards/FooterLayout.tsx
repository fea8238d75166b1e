import { AnalyticsManager, type LinkClick, LinkPosition } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { openPhone } from "@quarvel/core/utils/urls";
import { ChatLocation, requestChat, selectIsChatRefused } from "@quarvel/features/chat/entry";
import { ShopMakeoverStackScreenName } from "@quarvel/features/shop/names";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Footer, type FooterProps, type HelpWay } from "@quarvel/ui/library/help-footer";
import { StyleSheet, View } from "react-native";
import { supportCardsTestIds } from "./testIds";

export interface FooterContent extends Omit<FooterProps, "onPress" | "testID"> {
  customerServiceNumber?: string;
  /** The site's chat and its text, for customers who cannot have the app's. */
  chatUrl?: string;
  webChatText?: string;
  adb_reporting?: Partial<LinkClick>;
}

const openPage = (url: string) => urlNavigationHandler.handleNavigate({ type: LinkType.URL, url });

/** Chat, the stores and the phone number, at the foot of a support page. */
export function FooterLayout({ content = {} }: { content?: FooterContent }) {
  const {
    eyebrowText,
    chatText,
    findStoreText,
    callText,
    customerServiceNumber: number = "",
    chatUrl,
  } = content;
  const webChat = useAppSelector(selectIsChatRefused) ? chatUrl : undefined;
  const ways = {
    chat: {
      url: webChat ?? "/myquarvelapp/virtual/chat",
      open: () => (webChat ? openPage(webChat) : requestChat(ChatLocation.FOOTER)),
    },
    store: {
      url: "/myquarvelapp/virtual/shop/find-store",
      open: () => rootNavigation.navigate(ShopMakeoverStackScreenName.SHOP_MAKEOVER_FIND_A_STORE),
    },
    call: { url: `tel:${number}`, open: () => openPhone(number) },
  };

  function follow(way: HelpWay, linkName: string) {
    const { url, open } = ways[way];
    AnalyticsManager.sendRNLinkClick({
      linkPosition: LinkPosition.BODY,
      ...content.adb_reporting,
      linkName,
      linkDestinationUrl: url,
    });
    open();
  }

  return (
    <View testID={supportCardsTestIds.footerLayoutContainer}>
      <Footer
        testID="FooterLayout"
        eyebrowText={eyebrowText}
        chatText={(webChat && content.webChatText) || chatText}
        findStoreText={findStoreText}
        callText={number && callText}
        onPress={follow}
      />
    </View>
  );
}

/** In line with the cards above it. */
export const SupportFooterCard = (card: FooterContent) => (
  <View style={styles.card}>
    <FooterLayout content={card} />
  </View>
);

// The footer brings the rest of a card's margin.
const styles = StyleSheet.create({ card: { marginHorizontal: Space.lg - Space.md } });
