/*
 * Lets code outside React open the sign-in page and wait for its result. `openSignInWindow` puts
 * the address and a resolver into `question`, and the component shows a modal web view while a
 * question stands there. A message from the page, a dismissal or a load error calls `answer`; once
 * the promise settles, the question is cleared and the modal goes. The subject holds one question,
 * so callers have to ask one at a time.
 */
import { Modal } from "@quarvel/platform/modal";
import { WebView, type WebViewMessage } from "@quarvel/platform/web-view";
import { type ReactElement, useSyncExternalStore } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import { BehaviorSubject } from "rxjs";
import { resultIn } from "./signInProtocol";
import type { AuthenticationResult } from "./types";

interface Question {
  url: string;
  answer(result: AuthenticationResult): void;
}

const question = new BehaviorSubject<Question | undefined>(undefined);

function onQuestion(listener: () => void) {
  const subscription = question.subscribe(listener);
  return () => subscription.unsubscribe();
}

// The page tells the window above it, which in a web view is its own.
const PASS_MESSAGES_ON = `addEventListener("message", ({ origin, data }) => {
  if (origin === location.origin) window.ReactNativeWebView.postMessage(JSON.stringify(data));
}); true;`;

export function openSignInWindow(url: string): Promise<AuthenticationResult> {
  // Only the first call of `answer` counts, as a promise settles once; a dismissal after a result
  // changes nothing.
  return new Promise<AuthenticationResult>((answer) => question.next({ url, answer })).finally(() =>
    question.next(undefined),
  );
}

/** Stands at the app's root, and shows the sign-in page while the host's stand-in asks for it. */
export function SignInWindow(): ReactElement | null {
  const asked = useSyncExternalStore(onQuestion, () => question.value);
  if (!asked) return null;

  const { url, answer } = asked;
  const isOnSite = (other: string) => `${other}/`.startsWith(`${new URL(url).origin}/`);

  function listen({ data, url: sender }: WebViewMessage) {
    // The sender is checked first, so text from another site is not even parsed. A message without
    // a result leaves the window open.
    const result = isOnSite(sender) && resultIn(JSON.parse(data));
    if (result) answer(result);
  }

  return (
    <Modal
      animationType="slide"
      presentationStyle="pageSheet"
      allowSwipeDismissal
      onRequestClose={() => answer({ status: "CANCELLED" })}
    >
      <SafeAreaProvider>
        <SafeAreaView style={styles.whole}>
          <WebView
            source={{ uri: url }}
            injectedJavaScript={PASS_MESSAGES_ON}
            onShouldStartLoad={(request) => isOnSite(request.url)}
            onMessage={listen}
            onError={() => answer({ status: "NO_CONNECTION" })}
            style={styles.whole}
          />
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
