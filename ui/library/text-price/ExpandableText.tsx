/*
 * Shows a text cut to a few lines, with a button that opens and closes it. The text is drawn
 * twice: once visibly with a line limit, and once whole in a hidden box of no height. The hidden
 * copy's layout sets the height that decides whether there is a button at all. A press first
 * reports the label then on show and afterwards flips the state, which changes both the limit and
 * the label.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { useFontScale } from "@quarvel/platform/appearance";
import { TextWithStyle, textStyles } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { MAX_FONT_SIZE_MULTIPLIER, Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type ContextMessageLink, contextMessageLinkClick } from "./contextMessageLinkClick";
import { translate } from "./texts";

type ExpandableTextProps = {
  title?: string;
  text?: string;
  /** What a press on the button is reported with. */
  linkAnalytics?: ContextMessageLink;
  customStyle?: StyleProp<ViewStyle>;
};

export const MAX_LINES_COLLAPSED = 3;
/**
 * Still a limit: a text beyond 30 lines stays cut when open.
 */
export const MAX_LINES_EXPANDED = 30;

export const expandableTextIds = createIdsMap(
  ["container", "title", "contentText", "showMoreButton", "showMoreButtonText"],
  "ExpandableText",
);

/** A text that opens from its first lines to its whole length; a short one has nothing to open. */
export function ExpandableText({ title, text, linkAnalytics, customStyle }: ExpandableTextProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS, BLUE } = useColors();
  const [isExpanded, setIsExpanded] = useState(false);
  // Zero until the hidden copy has been laid out, so the first render has no button.
  const [wholeHeight, setWholeHeight] = useState(0);
  // Capped like the drawn text, or the comparison below would be off for customers with large
  // type. At a line height of 24 and a scale of 1 the limit is 73: three lines measure 72 and get
  // no button, four measure 96 and get one.
  const lineHeight = textStyles.bodyRegular.lineHeight * Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER);
  // Fractions of a point are no further line.
  const isLong = wholeHeight > MAX_LINES_COLLAPSED * lineHeight + 1;

  // Names what the next press will do, and is also the link name in the report.
  const label = translate(isExpanded ? "expandableText.showLess" : "expandableText.showMore");
  // Opening is reported as "show more", because the label still belongs to the state before the
  // press.
  const toggle = () => {
    contextMessageLinkClick(linkAnalytics, label);
    setIsExpanded(!isExpanded);
  };

  return (
    <View testID={expandableTextIds.container} style={[styles.container, customStyle]}>
      <TextWithStyle
        testID={expandableTextIds.title}
        text={title}
        styleName="headingSmMedium"
        accessibilityRole="header"
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      <View>
        <TextWithStyle
          testID={expandableTextIds.contentText}
          text={text}
          styleName="bodyRegular"
          numberOfLines={isExpanded ? MAX_LINES_EXPANDED : MAX_LINES_COLLAPSED}
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
        {/* Only a whole text tells on every surface how long it is. */}
        <View aria-hidden style={styles.measure}>
          <TextWithStyle
            text={text}
            styleName="bodyRegular"
            onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
            customStyle={styles.wholeText}
          />
        </View>
      </View>
      {isLong && (
        <Touchable
          testID={expandableTextIds.showMoreButton}
          aria-expanded={isExpanded}
          hitSlop={Spacing.S}
          onPress={toggle}
          style={styles.button}
        >
          <TextWithStyle
            testID={expandableTextIds.showMoreButtonText}
            text={label}
            styleName="bodyMedium"
            customStyle={{ color: BLUE }}
          />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The hidden box spans the same width as the visible text, so both wrap alike, and being out of
 * the flow it adds no height to the layout.
 */
const styles = StyleSheet.create({
  container: { gap: Spacing.XS },
  measure: { position: "absolute", left: 0, right: 0, height: 0, overflow: "hidden" },
  // In the flow, phones would cut it to the height around it.
  wholeText: { position: "absolute", left: 0, right: 0 },
  button: { alignSelf: "flex-start" },
});
