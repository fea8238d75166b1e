import { isRecord } from "@quarvel/core/utils/pure";
import { isOnOriginOf, parseWebAddress } from "@quarvel/core/utils/urls";
import { getJsonObject } from "@quarvel/features/chat/conversation";
import { asksForChat, type ChatHost } from "@quarvel/features/chat/entry";
import { withSpanishSegment } from "@quarvel/frame/web/address";
import { WebView, type WebViewMessage, type WebViewRequest } from "@quarvel/platform/web-view";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { ErrorMessage } from "./ErrorMessage";
import { SparklingAnimation } from "./SparklingAnimation";
import { text } from "./texts";

const SEARCH_PAGE = "/support/contact-us/?showVozidiUi=true&vozidiWeb=true";

interface VozidiWrapperProps {
  host: ChatHost;
  query: string;
  onChatChosen: () => void;
}

/** The site's own search for help. Its results open in the app, like the chat's links. */
export function VozidiWrapper({ host, query, onChatChosen }: VozidiWrapperProps) {
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  const uri = withSpanishSegment(`${host.domain}${SEARCH_PAGE}&query=${encodeURIComponent(query)}`);

  function mayLoad({ url, isClick }: WebViewRequest) {
    if (
      !isClick ||
      (isOnOriginOf(url, uri) && parseWebAddress(url)?.pathname.includes("/support/contact-us"))
    )
      return true;
    host.onLoadWebViewHandler(url);
    return false;
  }

  function hear({ data, url }: WebViewMessage) {
    const message = getJsonObject(data);
    if (isOnOriginOf(url, uri) && isRecord(message) && asksForChat(message)) onChatChosen();
  }

  if (state === "failed") return <ErrorMessage onRetry={() => setState("loading")} />;
  return (
    <>
      <WebView
        source={{ uri }}
        accessibilityLabel={text("chatPage.contactUs")}
        onShouldStartLoad={mayLoad}
        onNewWindow={host.onLoadWebViewHandler}
        onMessage={hear}
        onLoadEnd={() => setState((before) => (before === "loading" ? "shown" : before))}
        onError={() => setState("failed")}
        onHttpError={() => setState("failed")}
        style={styles.page}
      />
      {state === "loading" && <SparklingAnimation transitionScreenStyle={StyleSheet.absoluteFill} />}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
