/*
 * Shows the summary of the terms from the cached feed and, where the feed has the full HTML too, a
 * link-like button that opens it in a modal. A press reports the click and then sets a local flag,
 * which the modal follows; closing the modal takes the flag back.
 */
import { HtmlModal } from "@quarvel/features/shop/pieces";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { useCachedWbbFeed } from "@quarvel/features/wbb/feed";
import { Button } from "@quarvel/ui/design-system/button";
import { Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { createPDPTermsLinkClickAnalyticIDs, createTermsWindowAnalyticIDs } from "../analyticsIds";
import { wbbHtmlScrollViewTestId, wbbWebViewScrollViewTestId } from "../testIds";
import { text } from "../texts";

/**
 * Made once outside the component, so that the modal gets the same object on every render.
 */
const testIds = { htmlScrollView: wbbHtmlScrollViewTestId, webViewScrollView: wbbWebViewScrollViewTestId };

/** What limits the offer, in few lines, and the way to all of it. */
export function PdpTermsAndConditions() {
  // Without terms the empty object leaves both values undefined: the summary has no text and the
  // button is not drawn.
  const { text: summary, html } = useCachedWbbFeed(({ labels }) => labels?.productDetailsPage?.terms ?? {});
  const { linkClick, windowOf } = useWbbAnalytics();
  // Set to true by the button alone, which is there only while there is HTML to show.
  const [isOpen, setIsOpen] = useState(false);
  const title = text("wbbProduct.terms");

  function open() {
    linkClick(createPDPTermsLinkClickAnalyticIDs());
    setIsOpen(true);
  }

  return (
    <View>
      <Words styleName="legalRegular" color="textBodySubtle" text={summary} />
      {!!html && (
        <Button
          variant="frameless"
          size="small"
          label={text("wbbProduct.fullTerms")}
          onPress={open}
          style={styles.link}
        />
      )}
      <HtmlModal
        isVisible={isOpen}
        title={title}
        html={html ?? ""}
        reports={windowOf(createTermsWindowAnalyticIDs())}
        testIds={testIds}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

/**
 * Without side padding the label lines up with the summary above, and flex-start keeps the button
 * from stretching over the whole width.
 */
const styles = StyleSheet.create({ link: { alignSelf: "flex-start", paddingHorizontal: 0 } });
