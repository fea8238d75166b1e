/*
 * Shows the content of the debug card as two share buttons and a switch that unfolds the full
 * text. The text is expected to be JSON with a trace id in it. One button shares the whole text
 * and the other the id, which is disabled when no id can be read.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { share } from "@quarvel/platform/share";
import { Text } from "@quarvel/ui/design-system/text";
import { Opacity, useColors } from "@quarvel/ui/design-system/tokens";
import { Touchable, type TouchableProps } from "@quarvel/ui/library/touchable";
import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { TemplateContent } from "../templateCard";
import { cardTemplateButtonTestId, cardTemplateSecondButtonTestId } from "../testIds";
import { text } from "../texts";
import { CardContentTextView } from "../textViews";

/** For testers: what the back end says of this page's request, to read or to pass on. */
export function DebugCardContentTextView(content: TemplateContent) {
  const [isExpanded, setIsExpanded] = useState(false);
  const information = content.card_content?.text ?? "";
  // Kept for as long as the text is the same, so that unfolding neither parses it again nor logs
  // the same failure again.
  const traceId = useMemo(() => traceIdOf(information), [information]);
  return (
    <View>
      <View style={styles.buttons}>
        <WordButton
          words={text("overviewTemplates.share")}
          onPress={() => passOn(text("overviewTemplates.shareTitle"), information)}
          testID={cardTemplateButtonTestId}
        />
        <WordButton
          words={text("overviewTemplates.shareTraceId")}
          disabled={!traceId}
          onPress={() => passOn(text("overviewTemplates.traceIdTitle"), traceId)}
          testID={cardTemplateSecondButtonTestId}
        />
      </View>
      <WordButton
        words={isExpanded ? " << " : " >> "}
        aria-label={text("overviewTemplates.debugDetails")}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
      />
      {isExpanded && <CardContentTextView {...content} />}
    </View>
  );
}

/**
 * Gives undefined for anything but a text value: a number under the key is ignored without a log
 * entry, while text that is not JSON, an empty one included, is logged as an error.
 */
function traceIdOf(information: string): string | undefined {
  try {
    // Typed as unknown because parsed JSON promises nothing. Reading the key belongs inside the
    // `try` as well, since JSON `null` parses well and then throws here.
    const traceId: unknown = JSON.parse(information)["brenlow-trace-id"];
    return typeof traceId === "string" ? traceId : undefined;
  } catch (error) {
    logger.error(`Failed to parse debug information: ${getErrorMessage(error)}`);
    return undefined;
  }
}

/**
 * The press handlers do not wait for the promise, so a rejection is caught here and ends as a
 * warning.
 */
const passOn = (title: string, message?: string) =>
  share({ title, message }).catch((error) => logger.warn("Sharing failed", getErrorMessage(error)));

/**
 * The style is set after the spread, so a `style` passed by a caller has no effect.
 */
function WordButton({ words, ...button }: TouchableProps & { words: string }) {
  const color = useColors("textLink");
  return (
    <Touchable {...button} style={[styles.button, button.disabled && styles.disabled]}>
      <Text styleName="bodySmMedium" text={words} customStyle={{ color }} />
    </Touchable>
  );
}

/**
 * The minimum size keeps even the short " >> " easy to touch, and `flex-start` keeps a button from
 * stretching across the card.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: "row", flexWrap: "wrap", columnGap: 20 },
  button: { flexShrink: 1, minHeight: 44, minWidth: 44, justifyContent: "center", alignSelf: "flex-start" },
  disabled: { opacity: Opacity._60 },
});
