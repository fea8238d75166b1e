/*
 * Draws a template card with a picture, a title, a content text and, below them, a list of links.
 * `TemplateView` gives the frame and `TextWithImage` sets the picture beside the texts. The debug
 * card uses the same layout with another content view.
 */
import { MultipleLinkableViews } from "@quarvel/features/account-overview/links";
import { CardNames } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TemplateView } from "../TemplateView";
import type { TemplateCard } from "../templateCard";
import { cardContentTextViewTestId, cardTitleTextViewTestId } from "../testIds";
import { CardContentTextView, CardTitleTextView } from "../textViews";
import { useReportViewed } from "../useReportViewed";
import { DebugCardContentTextView } from "./DebugCardContentTextView";
import { TextWithImage } from "./TextWithImage";

export default function CardWithImageTemplate(card: TemplateCard) {
  // The hooks stand before the early return, since React needs them to run in the same order on
  // each render. This one therefore runs for a card that draws nothing, too.
  useReportViewed(CardNames.CardWithImageTemplate);
  const styles = useStyles();
  const { data = {} } = card;
  const { card_title, card_content, card_eyebrow, card_image, dest_links } = data;
  // An empty list of links counts as none, and a `dest_link` alone does not make the card appear.
  if (!card_title && !card_content && !card_eyebrow && !card_image && !dest_links?.length) return null;

  // Both views take the same props, so the choice changes nothing else in the layout.
  const Content = card.name === "DEBUG_INFORMATION_CARD" ? DebugCardContentTextView : CardContentTextView;
  return (
    <TemplateView {...card}>
      <TextWithImage {...card}>
        <CardTitleTextView {...data} testID={cardTitleTextViewTestId(data)} />
        <Content {...data} testID={cardContentTextViewTestId} />
      </TextWithImage>
      {dest_links && (
        <MultipleLinkableViews {...card} style={styles.links} styles={styles}>
          <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={20} />
        </MultipleLinkableViews>
      )}
    </TemplateView>
  );
}

/**
 * The whole object also goes to `MultipleLinkableViews`, which is why it has link styles that are
 * not used here. The negative bottom margin takes back the last link's padding of the same size.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  links: { marginTop: Space._2Xs, marginBottom: -Space.sm },
  linkStyle: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    paddingVertical: Space.sm,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
  linkLabelStyle: { flex: 1 },
}));
