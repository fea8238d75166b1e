/*
 * Shows a single message, looked up in the store by the id in the route. A message that is found
 * goes to the view for its type. One that is not found leaves MissingMessage in its place, which
 * reloads the list; as the selector reads that same list, the message replaces it without any
 * further step once it arrives.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { isSuccessStatusCode } from "@quarvel/core/network";
import { useAfterReturn, useAppSelector } from "@quarvel/core/store";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { reportMessageShown } from "../analytics";
import type { MessageCenterMessage } from "../answers";
import { ErrorScreen } from "../ErrorScreen";
import { reloadAll } from "../loading";
import { isListed, wordFor } from "../messages";
import { Page } from "../Page";
import { selectMessages } from "../state";
import { testIds } from "../testIds";
import { useInboxAccess } from "../useInboxAccess";
import { ExpandedViewMailMessageContent } from "./ExpandedViewMailMessageContent";
import { MessageHeading } from "./MessageHeading";
import { handleUrlPress } from "./openLink";
import { useExpandedViewUpdateMessageStatus } from "./useExpandedViewUpdateMessageStatus";
import { Waiting } from "./Waiting";
import { WrapUrlsWithPressable } from "./WrapUrlsWithPressable";

export default function MessageCenterExpandedViewScreen({
  route,
}: ScreenProps<"MessageCenterExpandedViewScreen">) {
  const isAllowed = useInboxAccess();
  // No list yet, an unknown id and a message that isListed turns down all give undefined, and so
  // lead to MissingMessage.
  const message = useAppSelector((state) =>
    selectMessages(state)?.find((each) => each.id === route.params?.messageId && isListed(each)),
  );
  useReportPageOnFocus(reportMessageShown);

  // The hooks stand above this return because their order must be the same on every render.
  if (!isAllowed) return null;
  // The key gives another message a fresh view, so the state and HTML of the previous mail do not
  // carry over.
  return (
    <Page ground="uiRibbonBackgroundWhite">
      {message ? (
        <ExpandedViewMessageContentFactory key={message.id} message={message} />
      ) : (
        <MissingMessage />
      )}
    </Page>
  );
}

/**
 * Both kinds of view report the message's status themselves, so a type without a view reports
 * none. It ends as "gone", without a retry, since a reload would not give it a view.
 */
function ExpandedViewMessageContentFactory({ message }: { message: MessageCenterMessage }) {
  if (message.type === "email") return <ExpandedViewMailMessageContent message={message} />;
  if (message.type === "sms" || message.type === "push") return <TextMessageContent message={message} />;
  logger.warn(`ExpandedViewMessageContentFactory: unsupported message type: ${message.type}`);
  return <ErrorScreen words="gone" />;
}

/** A text message and a notification read alike. */
function TextMessageContent({ message }: { message: MessageCenterMessage }) {
  const { paddingBottom } = useBottomPaddingStyle();
  // A text has nothing to load, so no condition is passed here, whereas the mail view passes
  // whether it is shown yet.
  useExpandedViewUpdateMessageStatus(message);
  // The fallbacks use || so that an empty title or body gives way as a missing one does: body
  // first, then summary, then nothing. The padding adds to what the tab bar needs.
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: paddingBottom + Space.xl }}>
      <MessageHeading message={message} title={message.title || wordFor("kinds", message.type)} />
      <View style={styles.body}>
        <WrapUrlsWithPressable
          testID={testIds.expandedViewBody}
          fullText={message.body || message.summary || ""}
          onUrlPress={(link, position) => handleUrlPress(link, position, message.type)}
        />
      </View>
    </ScrollView>
  );
}

/** Opened by its address, the screen may be there before the list is. */
function MissingMessage() {
  // "looking" is both the first state and the retry: setting it again runs the effect, which sends
  // the request.
  const [state, setState] = useState<"looking" | "failed" | "gone">("looking");
  useEffect(() => {
    if (state !== "looking") return;
    // Had the reload brought the message, the screen would show it in place of this component. A
    // success that leaves this one standing therefore means the message is gone.
    void reloadAll().then((status) => setState(isSuccessStatusCode(Number(status)) ? "gone" : "failed"));
  }, [state]);
  // A failure may pass and is looked into again, while "gone" is an answer and stands.
  useAfterReturn(() => state === "failed" && setState("looking"));

  if (state === "looking") return <Waiting />;
  if (state === "failed") return <ErrorScreen onScreenRetry={() => setState("looking")} />;
  return <ErrorScreen words="gone" />;
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Space.lg } });
