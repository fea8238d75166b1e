/*
 * Takes HTML from the params of the current route when useReportPageOnFocus runs its callback,
 * keeps it in state and draws it in a scroll view below the host's header. The same callback sends
 * the page load to analytics if the params carry one.
 */
import { AnalyticsManager, type PageLoad, useReportPageOnFocus } from "@quarvel/core/analytics";
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { uiHost } from "@quarvel/ui/library/host";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useContext, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { HtmlRenderContent } from "./HtmlRenderContent";

/** A page of HTML that whoever opens it hands over. The phone's host can show it by itself, too. */
export function HtmlContent() {
  const { FLOATING_CARD } = useColors();
  // Read straight from the context, which is null where no provider stands above; the paddings are
  // then undefined.
  const insets = useContext(SafeAreaInsetsContext);
  const headerHeight = uiHost.useRibbonHeaderHeight();
  const [htmlContent, setHtmlContent] = useState("");

  useReportPageOnFocus(() => {
    const { htmlContent: html, pageLoad } = uiHost.getCurrentRouteParams() ?? {};
    // Params are untyped and may be absent. Anything but a string becomes empty text, for which
    // HtmlView draws nothing, and so clears what an earlier run left.
    setHtmlContent(typeof html === "string" ? html : "");
    if (pageLoad) AnalyticsManager.sendRNPageLoad(pageLoad as PageLoad);
  });

  const area = { paddingBottom: insets?.bottom, paddingLeft: insets?.left, paddingRight: insets?.right };
  return (
    <View style={[styles.page, area, { backgroundColor: FLOATING_CARD }]}>
      <ScrollView
        style={{ marginTop: headerHeight + (IS_ANDROID ? Spacing.XL : 0) }}
        contentContainerStyle={styles.content}
      >
        <HtmlRenderContent htmlText={htmlContent} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { padding: Spacing.L } });
