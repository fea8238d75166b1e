/*
 * Draws a card's title and description and, if there is one, a small line with pressable parts.
 * The card supplies that line as one marked text and decides through the callback what a press
 * opens.
 */
import { FormattedText } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

interface AddOnsHeaderProps {
  title?: string;
  text?: string;
  /** "[[…]]" marks what can be pressed. */
  extraInfo?: string;
  /**
   * The accessories and insurance cards open their sheets with it.
   */
  onLegalLinkClick?: () => void;
}

/** How each card of the page begins. */
export function WirelessAddOnsHeader({ title, text, extraInfo, onLegalLinkClick }: AddOnsHeaderProps) {
  // `Words` takes the name of a color, but `FormattedText` is given a style here, so the color
  // itself must be looked up.
  const color = useColors("textBody");
  return (
    <View style={styles.header}>
      <Words isTitle styleName="headingMdBold" text={title} />
      <Words styleName="bodyBaseRegular" color="textBody" text={text} />
      {!!extraInfo && (
        <FormattedText
          text={extraInfo}
          textStyleKey="legalRegular"
          textCustomStyle={{ color }}
          parsedTextLinkStyleKey="legalRegular"
          parsedTextLinkCustomStyle={styles.link}
          onLinkClick={onLegalLinkClick}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Space.xs, marginBottom: Space.lg },
  link: { textDecorationLine: "underline" },
});
