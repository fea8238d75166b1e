import { reportedSheet, type SheetReports } from "@quarvel/core/analytics";
import { useHtmlWrapper } from "@quarvel/core/utils/hooks";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Modal } from "@quarvel/ui/design-system/modal";
import { ForeignHtml } from "@quarvel/ui/library/html";
import { openOutside } from "@quarvel/ui/library/other-apps";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";

/** Says whether the text may show an address itself: its own places, and nothing else. */
export function followHtmlLink(url: string, onLinkPressed: (url: string) => void): boolean {
  if (/^about:(blank|srcdoc)(#|$)/.test(url)) return true;
  if (/^https?:/i.test(url)) onLinkPressed(url);
  else if (/^(tel|mailto):/i.test(url)) void openOutside(url);
  return false;
}

interface WebViewContainerProps {
  /** A piece of HTML; the page around it is the app's. */
  html: string;
  customHtmlWrapper?: string;
  /** Told the address of a web link, which never opens inside the text. */
  onLinkPressed: (url: string) => void;
  accessibilityLabel?: string;
  testID?: string;
}

export function WebViewContainer(props: WebViewContainerProps) {
  const { html, customHtmlWrapper, onLinkPressed, accessibilityLabel, testID } = props;
  const page = useHtmlWrapper({ html, customHtmlWrapper });
  const backgroundColor = useColors("FLOATING_CARD");
  return (
    <View testID={testID} style={{ flex: 1, backgroundColor }}>
      <ForeignHtml
        html={page}
        accessibilityLabel={accessibilityLabel}
        onShouldStartLoad={({ url }) => followHtmlLink(url, onLinkPressed)}
      />
    </View>
  );
}

interface HtmlModalProps extends Omit<WebViewContainerProps, "onLinkPressed" | "testID"> {
  isVisible: boolean;
  title: string;
  /** The owner turns `isVisible` off. */
  onClose: () => void;
  /** By default the terms close, and the link opens as any other of the app. */
  onLinkPressed?: (url: string) => void;
  reports?: SheetReports;
  testIds?: { htmlScrollView?: string; webViewScrollView?: string };
}

/** Terms and other legal texts that come as HTML. */
export function HtmlModal(props: HtmlModalProps) {
  const { isVisible, title, onClose, reports, testIds = {}, ...page } = props;

  function openLink(url: string) {
    onClose();
    void urlNavigationHandler.navigateToURL(url);
  }

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      testID={testIds.htmlScrollView}
      headerText={title}
      size="LARGE"
      // The text scrolls by itself.
      disableScroll
      customContentViewStyle={{ flex: 1 }}
      {...reportedSheet(reports, onClose)}
    >
      <WebViewContainer
        accessibilityLabel={title}
        {...page}
        onLinkPressed={page.onLinkPressed ?? openLink}
        testID={testIds.webViewScrollView}
      />
    </Modal>
  );
}
