/*
 * Renders the text of an incoming message, by default inside a bubble. Text with tags goes to an
 * HTML view styled from the theme, and text without them is shown directly once its entities are
 * decoded. Links pressed in the markup are passed to the conversation's link handler together with
 * their attributes and words.
 */
import { getFontSize, hasTags, parseHtmlEntities } from "@quarvel/core/utils/pure";
import { handleHyperLinkClick } from "@quarvel/features/chat/conversation";
import { fonts, useThemeContext } from "@quarvel/features/chat/theme";
import { useFontScale, useWindowSize } from "@quarvel/platform/appearance";
import { isWeb } from "@quarvel/platform/device";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { HtmlView } from "@quarvel/ui/library/html";
import { View } from "react-native";
import { bubbleStyles } from "./bubbleStyles";

interface HtmlMessageProps {
  responseText: string;
  fontSize?: number;
  /** Without the bubble. */
  contentOnly?: boolean;
  /** Browsers read it when it appears; phones are given its words. */
  isAnnounced?: boolean;
}

const LINE_HEIGHT = 1.5;
/** Of the window's width, what a bubble's content has. */
const CONTENT_SHARE = 0.7;
/**
 * Styles that the markup sets inline for these are ignored, so the theme and the reader's font
 * size hold whatever the message brings along.
 */
const KEPT_STYLES = ["fontSize", "lineHeight", "color", "backgroundColor"] as const;

const openLink = (href: string, text: string, attributes: Record<string, string>) =>
  void handleHyperLinkClick(href, attributes, text);

export function HtmlMessage({ responseText, fontSize = 16, contentOnly, isAnnounced }: HtmlMessageProps) {
  const { colors } = useThemeContext();
  // The line height follows the font size: 16 gives 24.
  const letters = { fontSize, lineHeight: fontSize * LINE_HEIGHT, color: colors.incomingColor };
  return (
    <View
      {...(isAnnounced && isWeb && { role: "alert", "aria-live": "polite" })}
      style={!contentOnly && [bubbleStyles.incoming, { backgroundColor: colors.incomingBackgroundColor }]}
    >
      {/* Most messages are plain words, which need no parser and keep their lines without one. */}
      {hasTags(responseText) ? (
        <Markup html={responseText} fontSize={fontSize} />
      ) : (
        <Text text={parseHtmlEntities(responseText)} styleName="bodyBaseRegular" customStyle={letters} />
      )}
    </View>
  );
}

/**
 * Being a component of its own, it calls the window and font scale hooks only for messages with
 * tags; hooks can't be called conditionally inside the parent.
 */
function Markup({ html, fontSize }: { html: string; fontSize: number }) {
  const { colors } = useThemeContext();
  const { width } = useWindowSize();
  // The font scale is worked in here, and all sizes below build on the result. At a size of 16,
  // headings get 18 and lists are indented by 24.
  const size = getFontSize(useFontScale(), fontSize);
  const block = { marginVertical: Space._2Xs };
  const heading = {
    ...block,
    fontSize: size * 1.125,
    fontFamily: fonts.QUARVELTovaneSansBold,
    color: colors.textColor,
  };
  const list = { ...block, paddingLeft: size * LINE_HEIGHT };
  // In a window 400 wide the content is given 280.
  return (
    <HtmlView
      html={html}
      width={width * CONTENT_SHARE}
      onLinkPress={openLink}
      ignoredStyles={KEPT_STYLES}
      baseStyle={{
        fontFamily: fonts.QUARVELTovaneSansRegular,
        fontSize: size,
        lineHeight: size * LINE_HEIGHT,
        color: colors.incomingColor,
      }}
      tagsStyles={{
        a: { color: colors.linkTextColor, textDecorationColor: colors.linkTextColor },
        p: block,
        ul: list,
        ol: list,
        h1: heading,
        h2: heading,
        h3: heading,
      }}
    />
  );
}
