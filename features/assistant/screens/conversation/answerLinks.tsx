/*
 * Draws the three kinds of links that an answer can carry: places in the app, search results and
 * sources. Each list shows nothing when it is empty. A press in any of them ends in follow, which
 * the promotion card uses too, so reporting and opening are done in one place. The kind and the
 * position tell the reports apart.
 */
import { SectionFrame, SectionRows } from "@quarvel/features/assistant/bubbles";
import {
  type AnswerLink,
  type OrganicSearchResult,
  openUrl,
  type SearchLinkClickType,
  SearchLinkClickTypes,
  vozidiLinkClick,
} from "@quarvel/features/assistant/conversation";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderWidth, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, View } from "react-native";
import { text } from "../texts";
import { BlockTitle } from "./BlockTitle";

/**
 * The click is reported before the address is opened, so the report does not depend on what
 * opening does to the screen. Without an address neither happens, which keeps the reports to links
 * that were really followed. Any object with a title and an address will do, such as an offer or a
 * search result. The position may be left out where there is just one link.
 */
export function follow(kind: SearchLinkClickType, { title, url }: AnswerLink, position?: number): void {
  if (!url) return;
  vozidiLinkClick(kind, title, url, position);
  openUrl(url);
}

/** The places in the app where the answer's advice can be followed. */
export function NavigationLink({ links = [] }: { links?: AnswerLink[] }) {
  // This return may come first only because the component has no hooks. The other two lists must
  // call theirs before they look at the length.
  if (links.length === 0) return null;
  const rows = links.map((link, position) => ({
    title: link.title,
    rightIcon: true,
    // Positions count from zero, in the order in which the answer gave the links: the first
    // reports 0 and the third 2.
    onPress: () => follow(SearchLinkClickTypes.NAVIGATIONAL, link, position),
  }));
  return (
    <SectionFrame>
      <SectionRows items={rows} />
    </SectionFrame>
  );
}

/** What the site's search has found for the question. */
export function OrganicResult({ results = [] }: { results?: OrganicSearchResult[] }) {
  const styles = useStyles();
  if (results.length === 0) return null;
  return (
    <View>
      <BlockTitle text={text("assistantScreens.answer.searchResults")} />
      {results.map((result, position) => (
        <Pressable
          key={position}
          accessibilityRole="link"
          onPress={() => follow(SearchLinkClickTypes.ORGANIC_RESULT, result, position)}
          style={styles.result}
        >
          <Text styleName="bodyBaseMedium" text={result.title} customStyle={styles.link} />
          <Text styleName="bodySmRegular" text={result.description} customStyle={styles.subtle} />
        </Pressable>
      ))}
    </View>
  );
}

/** The pages that the answer rests on. */
export function CitationsList({ citations }: { citations: AnswerLink[] }) {
  // useStyles is declared at the end of the module. That works because it is called at render,
  // when the module has long been evaluated.
  const styles = useStyles();
  // The citations have no default, unlike the other lists, so the caller must pass an array, if
  // only an empty one.
  if (citations.length === 0) return null;
  return (
    <View>
      <Text
        styleName="bodySmMedium"
        text={text("assistantScreens.answer.sources")}
        customStyle={styles.subtle}
      />
      {citations.map((citation, position) => (
        <Pressable
          key={position}
          accessibilityRole="link"
          onPress={() => follow(SearchLinkClickTypes.CITATIONS, citation, position)}
          style={styles.citation}
        >
          <MyQuarvelIcons.Link size={IconSize._SM} colorKey="iconLink" />
          <Text styleName="bodySmMedium" text={citation.title} customStyle={styles.link} />
        </Pressable>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  result: {
    gap: Space._3Xs,
    paddingVertical: Space.sm,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpaque,
  },
  citation: { flexDirection: "row", alignItems: "center", gap: Space.xs, minHeight: 44 },
  link: { flexShrink: 1, color: colors.textLink },
  subtle: { color: colors.textBodySubtle },
}));
