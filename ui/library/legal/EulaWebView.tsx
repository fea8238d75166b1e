import { logger } from "@quarvel/core/logger";
import { open } from "@quarvel/platform/links";
import type { WebViewRequest } from "@quarvel/platform/web-view";
import { ForeignHtml, useHtmlWrapper } from "@quarvel/ui/library/html";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { LegalLoader } from "./LegalLoader";
import { getLicenseAgreement } from "./legalService";

/** The screen with the licence agreement as the back end has it. */
export function EulaWebView() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: FULL_WIDTH_CARD }]}>
      <LegalLoader load={getLicenseAgreement}>{(html) => <Agreement html={html} />}</LegalLoader>
    </View>
  );
}

function Agreement({ html }: { html: string }) {
  const page = useHtmlWrapper({ html });
  return <ForeignHtml html={page} onShouldStartLoad={staysInAgreement} style={styles.page} />;
}

/** Pages and phone numbers that the agreement names open outside the app, and the agreement stays. */
function staysInAgreement({ url }: WebViewRequest): boolean {
  // A text has no address of its own.
  if (url.startsWith("about:")) return true;
  open(url).catch((error) => logger.warn("EulaWebView: link not opened", error));
  return false;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
