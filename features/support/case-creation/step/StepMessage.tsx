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

const PHONE = "[[PHONE]]";

interface StepMessageProps {
  message: Message | undefined;
  callingNumber?: string;
  /** Follows a link that leads to another step. */
  onStep?: (destination: Destination) => void;
  testID?: string;
}

/** A sentence of a step, with at most one link under it: to a step, to a web page or to the phone. */
export function StepMessage({ message = {}, callingNumber = "", onStep, testID }: StepMessageProps) {
  if (!message.text) return null;
  const link = linkOf(message, callingNumber, onStep);

  function follow() {
    reportClick(message.analytics?.linkClick?.data);
    link?.open();
  }

  return (
    <View testID={testID}>
      <Words
        styleName="bodyBaseRegular"
        color="textBodySubtle"
        text={message.text.replace(PHONE, callingNumber)}
      />
      {link && (
        <Pressable accessibilityRole="link" onPress={follow} style={styles.link}>
          <Words styleName="bodyBaseMedium" color="textLink" text={link.label} />
        </Pressable>
      )}
    </View>
  );
}

function linkOf(message: Message, number: string, onStep: StepMessageProps["onStep"]) {
  const { type, linkText: label, destination, webURL: url } = message;
  if (type === InlineMessageType.internal && destination && onStep)
    return { label, open: () => onStep(destination) };
  if (url && /^(https?:\/\/|\/)/.test(url)) {
    const linkType = type === InlineMessageType.external_handoff ? LinkType.URL : LinkType.STATIC_URL;
    // In the browser, over the flow: a native screen of another tab would close it.
    return { label, open: () => urlNavigationHandler.navigateToURI({ url, type: linkType, forceWeb: true }) };
  }
  if (number && message.text?.includes(PHONE)) {
    return { label: text("caseCreation.call", { number }), open: () => openPhone(number) };
  }
  return undefined;
}

const styles = StyleSheet.create({
  link: { minHeight: 44, alignSelf: "flex-start", justifyContent: "center" },
});
