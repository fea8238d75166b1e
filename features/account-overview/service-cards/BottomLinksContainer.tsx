/*
 * Lists a card's links below its rows and opens the pressed one through navigateToLink, along with
 * the card's place on the page.
 */
import { internetCardTestIds } from "@quarvel/features/wbb/card-links";
import { BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { RowLink } from "@quarvel/ui/library/buttons/links";
import { View } from "react-native";
import { type CardLink, navigateToLink } from "./cardLinks";

interface BottomLinksContainerProps {
  links?: CardLink[];
  templateIndex?: number | string;
}

export function BottomLinksContainer({ links = [], templateIndex }: BottomLinksContainerProps) {
  const styles = useStyles();
  // The container is there even without links, but then without its style, so an empty list leaves
  // no line and no padding.
  return (
    <View style={links.length > 0 && styles.links} testID={internetCardTestIds.linksContainer}>
      {links.map((link, index) => (
        <RowLink
          key={index}
          index={index}
          text={link.title}
          accessibilityLabel={link.title}
          onPress={() => navigateToLink(link, templateIndex)}
          customStyle={styles.link}
        />
      ))}
    </View>
  );
}

/**
 * The line above the links parts them from the card's content. minHeight keeps a link with a
 * short, one-line title tall enough to press.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  links: {
    paddingVertical: Space.xs,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
  link: { minHeight: 44, paddingVertical: Space.xs, justifyContent: "space-between" },
}));
