import { reportedSheet } from "@quarvel/core/analytics";
import { WebViewContainer } from "@quarvel/features/shop/pieces";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import type { WbbAgreement } from "@quarvel/features/wbb/feed";
import { CHECKOUT_TS_AND_CS_ACTION_SHEET } from "@quarvel/features/wbb/names";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import {
  createCloseTCsModalLinkClick,
  createIAgreeTCsModalLinkClick,
  createTCsModalPageLoadAnalyticIDs,
} from "../analyticsIds";
import { text } from "../texts";
import { clearHtmlTags } from "./legalText";

interface TermsModalProps {
  agreement: WbbAgreement;
  isVisible: boolean;
  onClose: () => void;
  onAgree: () => void;
}

/** One agreement in full. */
export function TermsModal({ agreement, isVisible, onClose, onAgree }: TermsModalProps) {
  const { type, title, link = clearHtmlTags(title), html = "" } = agreement;
  const { windowOf, linkClick } = useWbbAnalytics();
  const name = link.charAt(0).toUpperCase() + link.slice(1);

  function close() {
    linkClick(createCloseTCsModalLinkClick(type));
    onClose();
  }

  return (
    <Modal
      variation="bottomSheet"
      size="LARGE"
      testID={CHECKOUT_TS_AND_CS_ACTION_SHEET}
      headerText={name}
      isVisible={isVisible}
      // The text scrolls by itself.
      disableScroll
      customContentViewStyle={styles.content}
      {...reportedSheet(windowOf(createTCsModalPageLoadAnalyticIDs(type)), close)}
    >
      <WebViewContainer
        html={html}
        accessibilityLabel={name}
        onLinkPressed={(url) => {
          onClose();
          void urlNavigationHandler.navigateToURL(url);
        }}
      />
      <View style={styles.agree}>
        <Button
          label={text("wbbCheckout.iAgree")}
          onPress={() => {
            linkClick(createIAgreeTCsModalLinkClick(type));
            onAgree();
          }}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  agree: { paddingHorizontal: Space.lg, paddingTop: Space.md },
});
