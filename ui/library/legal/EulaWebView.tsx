import { useHtmlWrapper, WebBody } from "@quarvel/ui/library/html";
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
  return <WebBody webHTML={{ html: page }} webBodyStyle={styles.page} webViewStyle={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
