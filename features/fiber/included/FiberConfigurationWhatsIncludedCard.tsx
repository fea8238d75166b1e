import type { LinkClick } from "@quarvel/core/analytics";
import { BuyflowImage } from "@quarvel/features/broadband/pieces";
import { GroupTemplate } from "@quarvel/ui/library/choice/group";
import { type CollapsibleItemTemplateProps, SideContentType } from "@quarvel/ui/library/choice/items";
import { LegalText } from "@quarvel/ui/library/legal";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BulletList } from "@quarvel/ui/library/text-price";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { type ImageStyle, type StyleProp, View } from "react-native";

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

const CHEVRON_MS = 200;
const FIRST_IS_OPEN = [true];

export const getWhatsIncludedItems = (
  items: IncludedItem[],
  chevronStyle: StyleProp<ImageStyle>,
): CollapsibleItemTemplateProps[] =>
  items.map(({ title, iconUrl, analyticsLinkClick, ...body }) => ({
    cardType: {
      body: { title },
      leftSide: { type: SideContentType.InfoType, data: { image: { url: iconUrl } } },
      rightSide: {
        type: SideContentType.InputType,
        data: {
          type: "AnimatedChevron",
          props: { customStyle: chevronStyle, animationDurationMS: CHEVRON_MS, isOpen: false },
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
        data={getWhatsIncludedItems(whatsIncludedItems, styles.chevron)}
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
  chevron: { width: 16, height: 16, tintColor: colors.MEDIUM_EMPHASIS },
  details: { gap: Spacing.S, paddingHorizontal: Spacing.M, paddingBottom: Spacing.L },
}));
