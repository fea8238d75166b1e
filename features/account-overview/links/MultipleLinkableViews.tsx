/*
 * Draws one linkable view for each destination link of the card, with its label in the link
 * colour. The rest of the card's props go to each view as the card, which supplies the name and
 * position. No click data is passed on, so these taps are followed but not reported.
 */
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import type { DestLink } from "./destLink";
import { LinkableView } from "./LinkableView";

interface MultipleLinkableViewsProps extends CmsCard<{ dest_links?: DestLink[] }> {
  /** Drawn after every label. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: {
    linkStyle?: StyleProp<ViewStyle>;
    linkLabelStyle?: StyleProp<TextStyle>;
    /**
     * A single link gets this and lastLinkStyle together, and where the two clash the last one
     * wins.
     */
    firstLinkStyle?: StyleProp<ViewStyle>;
    lastLinkStyle?: StyleProp<ViewStyle>;
  };
}

/** A card's list of labelled links. */
export function MultipleLinkableViews({ children, style, styles = {}, ...card }: MultipleLinkableViewsProps) {
  // Placed after linkLabelStyle in the label's style list, so it overrides a colour given there.
  const color = useColors("textLink");
  // A card without data or links leaves an empty container.
  const links = card.data?.dest_links ?? [];
  return (
    <View style={style}>
      {links.map((link, index) => (
        <LinkableView
          key={`${link.label ?? ""}${index}`}
          card={card}
          destLink={link}
          style={[
            styles.linkStyle,
            index === 0 && styles.firstLinkStyle,
            !links[index + 1] && styles.lastLinkStyle,
          ]}
        >
          <Text
            styleName="bodyBaseMedium"
            text={link.label}
            customStyle={[styles.linkLabelStyle, { color }]}
            testID="LinkableViewTestID"
          />
          {children}
        </LinkableView>
      ))}
    </View>
  );
}
