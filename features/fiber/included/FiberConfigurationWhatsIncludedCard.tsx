/*
 * Draws the card of what comes with a plan: a picture, a heading, an accordion of items and the
 * legal text. The record's items go through `getWhatsIncludedItems`, which turns each into a title
 * row with a chevron and a ready-made `IncludedItemDetails` for its opened part. Picture and items
 * may be missing from the record; the card then leaves out the picture and hands the accordion an
 * empty list.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { BuyflowImage } from "@quarvel/features/broadband/pieces";
import { GroupTemplate } from "@quarvel/ui/library/choice/group";
import { type CollapsibleItemTemplateProps, SideContentType } from "@quarvel/ui/library/choice/items";
import { LegalText } from "@quarvel/ui/library/legal";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BulletList } from "@quarvel/ui/library/text-price";
import { getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";

/**
 * What an item shows once opened. It is apart from `IncludedItem` because exactly these fields are
 * passed on to `IncludedItemDetails`.
 */
interface IncludedItemBody {
  description?: string;
  /** A point each. */
  itemInfo?: string[];
  itemLegal?: string;
}

interface IncludedItem extends IncludedItemBody {
  title: string;
  iconUrl?: string;
  analyticsLinkClick?: LinkClick;
}

export interface WhatsIncludedRecord {
  imageUrl?: string;
  subTitle?: string;
  whatsIncludedItems?: IncludedItem[];
  cardLegal?: string;
}

const CHEVRON = { width: 16, height: 16, animationDurationMS: 200 };
/**
 * Goes by position: of three items the first has `true`, the second and third have no entry.
 */
const FIRST_IS_OPEN = [true];

/**
 * Title, icon and analytics are taken out by name, and the rest goes to the details as it is. A
 * field added to `IncludedItemBody` therefore gets there without a change here, but one meant for
 * the row must be taken out, too.
 */
export const getWhatsIncludedItems = (
  items: IncludedItem[],
  chevronColor: string,
): CollapsibleItemTemplateProps[] =>
  items.map(({ title, iconUrl, analyticsLinkClick, ...body }) => ({
    cardType: {
      body: { title },
      leftSide: { type: SideContentType.InfoType, data: { image: { url: iconUrl } } },
      rightSide: {
        type: SideContentType.InputType,
        data: {
          type: "AnimatedChevron",
          props: { ...CHEVRON, fill: chevronColor, isOpen: false },
        },
      },
    },
    expandedView: <IncludedItemDetails {...body} />,
    linkClickAnalytics: analyticsLinkClick,
  }));

/** What comes with a plan, to be opened one by one. */
export function FiberConfigurationWhatsIncludedCard(record: WhatsIncludedRecord) {
  const { imageUrl, subTitle, whatsIncludedItems = [], cardLegal } = record;
  const styles = useStyles();
  // `useColors` is called within this JSX, so no early return may come before it: hooks have to
  // run in the same order at each drawing.
  return (
    <View style={styles.card}>
      {!!imageUrl && <BuyflowImage remoteImageUrl={imageUrl} aspectRatio={4 / 3} resizeMode="cover" />}
      <View style={styles.words}>
        <TextWithStyle
          styleName="headingLgBold"
          accessibilityRole="header"
          text={subTitle}
          customStyle={styles.text}
        />
      </View>
      <GroupTemplate
        templateName="Accordion"
        multiSelect
        data={getWhatsIncludedItems(whatsIncludedItems, useColors("MEDIUM_EMPHASIS"))}
        initialSelectedElements={FIRST_IS_OPEN}
        customItemSeparatorStyle={{ height: 1, backgroundColor: "OUTLINE" }}
      />
      <View style={styles.words}>
        <LegalText legalText={cardLegal} />
      </View>
    </View>
  );
}

export function IncludedItemDetails({ description, itemInfo, itemLegal }: IncludedItemBody) {
  const styles = useStyles();
  return (
    <View style={styles.details}>
      <TextWithStyle styleName="bodyRegular" text={description} customStyle={styles.text} />
      <BulletList items={itemInfo} bulletSize={2} />
      <LegalText legalText={itemLegal} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { backgroundColor: colors.WHITE },
  words: { padding: Spacing.M },
  text: { color: colors.HIGH_EMPHASIS },
  details: { gap: Spacing.S, paddingHorizontal: Spacing.M, paddingBottom: Spacing.L },
}));
