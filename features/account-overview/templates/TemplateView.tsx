/*
 * Draws the shared frame of the template cards. The link wraps the whole container, inside which
 * come the card's own surrounding element, if it has one, then the eyebrow and the content that a
 * template passes as children.
 */
import { LinkableView, templateView } from "@quarvel/features/account-overview/links";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import type { TemplateCard } from "./templateCard";
import { EyebrowTextView } from "./textViews";

interface TemplateViewProps extends TemplateCard {
  children?: ReactNode;
  /** Of the eyebrow. */
  style?: StyleProp<TextStyle>;
}

/** The frame of a template card, which follows the card's link as a whole. */
export function TemplateView({ children, style, ...card }: TemplateViewProps) {
  // `card` is everything but the children and the style, so the link gets the card as it came. A
  // card without data still draws its frame, only with no eyebrow and no destination.
  const { data = {}, adb_reporting, drawSurroundChild } = card;
  return (
    <LinkableView
      card={card}
      destLink={data.dest_link}
      clickedItemGblClick={adb_reporting?.gbl_click}
      style={styles.place}
    >
      <CardContainer>
        {drawSurroundChild?.()}
        <View style={styles.content}>
          {data.card_eyebrow && (
            <EyebrowTextView
              {...data}
              style={style}
              testID={templateView.getEyebrowTestId(data.card_title?.text)}
            />
          )}
          {children}
        </View>
      </CardContainer>
    </LinkableView>
  );
}

/**
 * Vertical margins do not collapse in React Native, so half of `Space.sm` on each card makes one
 * full space between two neighbours.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: Space.lg, marginVertical: Space.sm / 2, borderRadius: BorderRadius._16 },
  content: { padding: Space.md, gap: Space.xs },
});
