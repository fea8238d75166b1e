/*
 * Fetches an e-mail's HTML and shows it in a web view below the heading. Entering "loading" starts
 * the request, the answer mounts the web view, and the end of its load turns the state to "shown",
 * which is what marks the message as read. A failure of the request or of the web view ends in
 * fail, and going back to "loading" is the whole of a retry.
 */
import { logger } from "@quarvel/core/logger";
import { getStatusCode } from "@quarvel/core/network";
import { useAfterReturn } from "@quarvel/core/store";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import type { WebViewRequest } from "@quarvel/platform/web-view";
import { BorderWidth, getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { ForeignHtml } from "@quarvel/ui/library/html";
import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import type { MessageCenterMessage } from "../answers";
import { ErrorScreen } from "../ErrorScreen";
import { buildMessageText } from "../messages";
import { testIds } from "../testIds";
import { MessageHeading } from "./MessageHeading";
import { handleNavigateFromMailBodyWebView } from "./mailNavigation";
import { getMail } from "./mailText";
import { openLink } from "./openLink";
import { PerformanceLoggerEvents, performanceLoggerLog, performanceLoggerStart } from "./performanceLogger";
import { useExpandedViewUpdateMessageStatus } from "./useExpandedViewUpdateMessageStatus";
import { Waiting } from "./Waiting";

const { OPEN_EMAIL_WEBVIEW } = PerformanceLoggerEvents;
/**
 * The heading stands above the web view and does not scroll with it, so a long title is cut to
 * leave the mail its room.
 */
const TITLE_LINES = 3;

/** An e-mail counts as read once it has loaded. */
export function ExpandedViewMailMessageContent({ message }: { message: MessageCenterMessage }) {
  const styles = useStyles();
  const bottomPadding = useBottomPaddingStyle();
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  const [html, setHtml] = useState<string>();
  const address = parseWebAddress(message.url?.trim());
  const { title } = buildMessageText(message);

  // While the state is "loading" or "failed" the flag is false, so a mail that never appeared is
  // not passed on as shown.
  useExpandedViewUpdateMessageStatus(message, state === "shown");
  useEffect(() => {
    if (state === "loading") performanceLoggerStart(OPEN_EMAIL_WEBVIEW, message.id);
    if (state === "shown") performanceLoggerLog(OPEN_EMAIL_WEBVIEW);
  }, [state, message.id]);

  // As an effect event it sees the latest render without being a dependency, so the request below
  // does not start again because of it.
  const take = useEffectEvent(([error, mail]: Awaited<ReturnType<typeof getMail>>) => {
    if (error) fail(getErrorMessage(error), getStatusCode(error));
    else setHtml(mail);
  });
  // A string compares by value, so an address parsed anew on a later render does not set off
  // another request.
  const href = address?.href;
  useEffect(() => {
    if (state !== "loading" || !href) return;
    // An answer that arrives after the state or the address has changed, or after unmounting, is
    // dropped.
    let isWanted = true;
    getMail(href).then((answer) => isWanted && take(answer));
    return () => {
      isWanted = false;
    };
  }, [state, href]);
  useAfterReturn(() => state === "failed" && setState("loading"));

  const leave = (url: string) => openLink(url, "email_link");

  // A press opens the link through openLink and still answers false, so the mail stays in place. A
  // refused request answers false and opens nothing.
  function mayLoad(request: WebViewRequest): boolean {
    const step = handleNavigateFromMailBodyWebView(request, href ?? "");
    if (step === "leave") leave(request.url);
    return step === "load";
  }

  // Of the mail's address, the log line names the host and not the path or query.
  function fail(description: string, code: number) {
    logger.info(
      `Error displaying mail message in web view: ${description}, Domain: ${address?.host}, code: ${code}`,
    );
    // Without this, a retry would mount the old HTML again at once, and its load could end as
    // "shown" before the new answer came.
    setHtml(undefined);
    setState("failed");
  }

  // A missing address comes first and offers no retry, since asking again cannot supply one. While
  // loading, Waiting is drawn after the web view and covers it: the web view has to be mounted for
  // its load to end.
  function mail() {
    if (!address) return <ErrorScreen words="gone" />;
    if (state === "failed") return <ErrorScreen onScreenRetry={() => setState("loading")} />;
    return (
      <>
        {html !== undefined && (
          <ForeignHtml
            testID={testIds.mailWebView}
            accessibilityLabel={title}
            html={html}
            baseUrl={address.href}
            onShouldStartLoad={mayLoad}
            onNewWindow={leave}
            // A load that failed ends too.
            onLoadEnd={() => setState((before) => (before === "loading" ? "shown" : before))}
            onError={({ description, code }) => fail(description, code)}
          />
        )}
        {state === "loading" && <Waiting />}
      </>
    );
  }

  return (
    <>
      <MessageHeading message={message} title={title} titleLines={TITLE_LINES} />
      <View style={[styles.mail, bottomPadding]}>{mail()}</View>
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  mail: { flex: 1, borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
}));
