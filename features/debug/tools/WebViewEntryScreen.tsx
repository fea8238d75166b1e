/*
 * Keeps an address and a page's HTML as drafts, and stores each when its button is pressed, not
 * while typing. The address goes to the app's navigation, while the HTML is drawn in a web view
 * below the form. `show` serves both Show and Clear.
 */
import { EnvConfigManager } from "@quarvel/core/environment";
import { saveRuntimeDebugData } from "@quarvel/features/debug/environment";
import { ButtonRow, TextInputRow, TextInputRowWithActions, ToolPage } from "@quarvel/features/debug/rows";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { WebView } from "@quarvel/platform/web-view";
import { useState } from "react";
import { View } from "react-native";

/** Opens an address in the app's browser, or shows a page written here. Both are kept. */
export function WebViewEntryScreen() {
  const stored = EnvConfigManager.runtimeDebugData;
  const [url, setUrl] = useState(stored.webViewUrl);
  const [html, setHtml] = useState(stored.webViewHtml ?? "");
  // Apart from the draft, so typing doesn't reload the page on view. It starts empty: stored HTML
  // fills the field but isn't drawn until Show is pressed.
  const [shown, setShown] = useState("");

  function openAddress() {
    const webViewUrl = url.trim();
    // Stored before the check below, so pressing the button with a blank field wipes the kept
    // address and opens nothing.
    saveRuntimeDebugData({ webViewUrl });
    if (webViewUrl) urlNavigationHandler.navigateToURI({ url: webViewUrl, forceWeb: true });
  }
  // An empty string clears: undefined is stored, the field empties and the web view goes.
  function show(webViewHtml: string) {
    saveRuntimeDebugData({ webViewHtml: webViewHtml || undefined });
    setHtml(webViewHtml);
    setShown(webViewHtml);
  }

  return (
    <ToolPage>
      <TextInputRow title="Address" value={url} onChange={setUrl} />
      <ButtonRow title="Open address" onPress={openAddress} />
      <TextInputRowWithActions
        inputText={html}
        placeholder="HTML"
        submitText="Show"
        cancelText="Clear"
        isSubmitEnabled={html.trim() !== ""}
        onChangeText={setHtml}
        onSubmit={() => show(html)}
        onCancel={() => show("")}
      />
      {!!shown && (
        <View style={{ height: 300 }}>
          <WebView source={{ html: shown }} />
        </View>
      )}
    </ToolPage>
  );
}
