/*
 * Shows a paragraph with bold words and links. `rewriteLinks` splits the source into the text to
 * draw and a list of addresses, and a press comes back with an index into that list.
 */
import { logger } from "@quarvel/core/logger";
import {
  openUrl,
  SearchLinkClickTypes,
  sendSearchLinkClickEvent,
} from "@quarvel/features/assistant/conversation";
import { FormattedText, type TextStyleName } from "@quarvel/ui/design-system/text";
import type { StyleProp, TextStyle } from "react-native";
import { rewriteLinks } from "./rewriteLinks";

interface SummaryProps {
  /** May hold "**bold**" words and "[label](address)" links. */
  text?: string;
  styleName?: TextStyleName;
  customStyle?: StyleProp<TextStyle>;
}

/** One paragraph of an answer. */
export function Summary({ text: source = "", styleName, customStyle }: SummaryProps) {
  const { text, urls } = rewriteLinks(source);

  function openLink(words: string, index: number) {
    const label = words.trim();
    // The index has to count links in the order of `urls`, or a press would open another link's
    // address.
    const url = urls[index];
    // A link without an address is only logged: nothing opens and no click event is sent.
    if (!url) return logger.warn(`No URL found for link text: ${label}`);
    openUrl(url);
    sendSearchLinkClickEvent(SearchLinkClickTypes.CHAT_RESPONSE, label, url, index);
  }

  return (
    <FormattedText
      text={text}
      textStyleKey={styleName}
      textCustomStyle={customStyle}
      onLinkClick={openLink}
    />
  );
}
