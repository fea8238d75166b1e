/*
 * Fills the page with a centred title and message, from the feed's labels where they exist and
 * from the app's own texts otherwise.
 */
import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { productTestIds } from "../testIds";
import { text } from "../texts";

/** In place of an offer that is not ready. */
export function PdpCheckBackLater() {
  // The own texts step in only as a pair, when the feed, its labels or the whole checkBackLater
  // object is missing. An object with a title but no message keeps its title and shows no message.
  const { title, contentMessage } = useTolerantWbbFeed()?.labels?.productDetailsPage?.checkBackLater ?? {
    title: text("wbbProductDetailsPage.checkBackLater.title"),
    contentMessage: text("wbbProductDetailsPage.checkBackLater.contentMessage"),
  };
  return (
    <View testID={productTestIds.pdpCheckBackLaterRootContainerTestId} style={styles.page}>
      <View testID={productTestIds.pdpCheckBackLaterTextContainerTestId} style={styles.words}>
        <Words isTitle isCentered styleName="headingLgBold" text={title} />
        <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={contentMessage} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", padding: Space.lg },
  words: { gap: Space.sm },
});
