import { openPhone } from "@quarvel/core/utils/urls";
import {
  type Destination,
  InlineMessageType,
  type StepMessage as Message,
} from "@quarvel/features/support/case-names";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Words } from "@quarvel/ui/page-pieces";
import { Pressable, StyleSheet, View } from "react-native";
import { text } from "../texts";

interface StepMessageProps {
  message: Message | undefined;
  /** The page's other message does not offer the call. */
  callingNumber?: string;
  /** Follows a link that leads to another step. */
  onStep?: (destination: Destination) => void;
  testID?: string;
}

/** A sentence of a step, with its link to a step or to a web page, and the number to call. */
export function StepMessage({ message = {}, callingNumber, onStep, testID }: StepMessageProps) {
  const { text: sentence, linkText } = message;
  if (!sentence) return null;
  const open = wayOf(message, onStep);

  const linkTo = (label: string, follow: () => void, isReported = true) => (
    <Pressable
      accessibilityRole="link"
      style={styles.link}
      onPress={() => {
        if (isReported) reportClick(message.analytics?.linkClick?.data);
        follow();
      }}
    >
      <Words styleName="bodyBaseMedium" color="textLink" text={label} />
    </Pressable>
  );

  return (
    <View testID={testID}>
      {(!open || !!linkText) && <Words styleName="bodyBaseRegular" color="textBodySubtle" text={sentence} />}
      {open && linkTo(linkText || sentence, open)}
      {!!callingNumber &&
        linkTo(text("caseCreation.call", { number: callingNumber }), () => openPhone(callingNumber), !open)}
    </View>
  );
}

function wayOf({ type, destination, webURL: url }: Message, onStep: StepMessageProps["onStep"]) {
  if (type === InlineMessageType.internal && destination && onStep) return () => onStep(destination);
  if (!url || !/^(https?:\/\/|\/)/.test(url)) return undefined;
  const linkType = type === InlineMessageType.external_handoff ? LinkType.URL : LinkType.STATIC_URL;
  // In the browser, over the flow: a native screen of another tab would close it.
  return () => urlNavigationHandler.navigateToURI({ url, type: linkType, forceWeb: true });
}

const styles = StyleSheet.create({
  link: { minHeight: 44, alignSelf: "flex-start", justifyContent: "center" },
});
