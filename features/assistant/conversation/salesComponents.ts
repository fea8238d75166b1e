/*
 * Turns the component list of a sales answer into one flat object of blocks.
 * mapSalesComponentsData runs each component through fieldsOf, which yields just the fields of
 * that component's type, and merges the partial results in order. Promo cards and selection lists
 * share one mapper: each choice of a list is first read as a card, and the choice's own fields win
 * over what the card gives. No state is held here, and an optional part that is missing ends as an
 * empty text, an empty list, null or an absent field.
 */
import { getAsArray } from "@quarvel/core/utils/pure";
import type { ListItemContentItem, ListRow } from "@quarvel/ui/design-system/list";
import type { PriceLockupSize } from "@quarvel/ui/design-system/price";
import { BaseColor } from "@quarvel/ui/design-system/tokens";
import {
  BodyValueType,
  ChoiceListType,
  HeaderType,
  type SalesButton,
  type SalesCard,
  type SalesChoice,
  type SalesChoiceList,
  type SalesComponent,
  SalesComponentType,
  type SalesCta,
  type SalesModal,
  type SalesPrice,
} from "./components";

export interface PromoCardData {
  title: string;
  subtitle: string;
  priceLabel: string;
  imageUrl: string;
  promoText?: string;
  testID: string;
}

export interface SalesSelectionList {
  /** A row's id is its choice's submit value. */
  values: ListRow[];
  isMultiSelect: boolean;
  actionButtons: SalesButton[];
  headerLabel?: string;
}

/** All blocks of one sales answer. */
export interface SalesComponents {
  content: string[];
  bannerImageUrl?: string;
  contentCTA?: SalesCta | null;
  buttons: SalesButton[];
  promoCard?: PromoCardData;
  selectionList?: SalesSelectionList;
  modalInput?: SalesModal[];
  tipContent?: string | null;
  tipContentCTA?: SalesCta & { componentType: string };
}

/** A later component replaces an earlier one of its type. */
export function mapSalesComponentsData(components: SalesComponent[]): SalesComponents {
  // Object.assign skips undefined, so an unknown component adds nothing, and content and buttons
  // exist even for an empty list. The merge is shallow and copies keys that hold undefined: a
  // second LIST without an image clears the banner of the first.
  return Object.assign({ content: [], buttons: [] }, ...components.map(fieldsOf));
}

function fieldsOf(component: SalesComponent): Partial<SalesComponents> | undefined {
  switch (component.componentType) {
    case SalesComponentType.LIST: {
      // Text, link and image may come from three different entries: the first with a message, the
      // very first, and the first with an image.
      const values = component.list?.values ?? [];
      return {
        content: getAsArray(values.find((value) => value.message)?.message),
        contentCTA: values[0]?.cta?.[0] ?? null,
        bannerImageUrl: values.find((value) => value.imageUrl)?.imageUrl,
      };
    }
    case SalesComponentType.BUTTONS:
      return { buttons: component.button?.values ?? [] };
    case SalesComponentType.CARD: {
      const card = component.Card?.values?.[0];
      // Without a card nothing is returned, so an earlier card stays. An empty BUTTONS component,
      // by contrast, replaces earlier buttons with none.
      return card && { promoCard: mapApiResponseToPromoCard(card) };
    }
    case SalesComponentType.CHOICE_LIST: {
      const selectionList = selectionListOf(component.ChoiceList?.values?.[0]);
      return selectionList && { selectionList };
    }
    case SalesComponentType.MODAL:
      return { modalInput: component.Modal?.values ?? [] };
    case SalesComponentType.TIP: {
      const tip = component.Tip?.values?.[0];
      // The link object exists even when the tip has none. It then holds the componentType alone.
      return {
        tipContent: getAsArray(tip?.message ?? "")[0] ?? null,
        tipContentCTA: { ...tip?.cta?.[0], componentType: SalesComponentType.TIP },
      };
    }
    default:
      return undefined;
  }
}

function selectionListOf(list: SalesChoiceList | undefined): SalesSelectionList | undefined {
  // A missing list has the type undefined and leaves here too, so the code below can rely on a
  // list.
  if (list?.type !== ChoiceListType.OPTION_LIST && list?.type !== ChoiceListType.SELECTION_LIST) return;
  return {
    values: convertApiResponseToSegmentedListData(list.list?.values ?? []),
    isMultiSelect: list.type === ChoiceListType.SELECTION_LIST,
    actionButtons: list.button?.values ?? [],
    headerLabel: list.Label,
  };
}

export function mapApiResponseToPromoCard(card: SalesCard): PromoCardData {
  const entry = (type: string, part: keyof SalesCard = "body") =>
    card[part]?.values?.find((each) => each.type === type);
  const items = entry(BodyValueType.KEYVALUELIST)?.items;
  // Stands in for a missing paragraph: the values "128 GB" and "Blue" become "128 GB. Blue".
  const keyValues = Array.isArray(items) ? items.map(({ value }) => String(value)).join(". ") : "";
  // Amount "30" with suffix "/mo" becomes the label "30 /mo", without a suffix "30", and without
  // an amount the label is empty.
  const { amount, suffix } = entry(BodyValueType.PRICE_LOCK_UP) ?? {};

  return {
    title: entry(BodyValueType.HEADER)?.text ?? "",
    subtitle: entry(BodyValueType.PARAGRAPH)?.text ?? keyValues,
    priceLabel: amount ? [amount, suffix].filter(Boolean).join(" ") : "",
    imageUrl: entry("image", "thumbnail")?.url ?? "",
    promoText: entry(BodyValueType.BADGE)?.text ?? entry(HeaderType.BADGE, "header")?.text,
    testID: "promoCard-from-api",
  };
}

const PRICE_SIZES: Record<string, PriceLockupSize> = {
  promo: "PROMO",
  hero: "PROMO",
  largeDefault: "LG",
  lg: "LG",
  mediumDefault: "MD",
  md: "MD",
};

const BADGE_COLORS: Record<string, string> = {
  badgeSecondarySuccess: BaseColor.colorFuncGreen600,
  badgeSecondaryActive: BaseColor.colorFuncBlue600,
  promo: BaseColor.colorFuncBlue600,
};

export function convertApiResponseToSegmentedListData(choices: SalesChoice[]): ListRow[] {
  return choices.map((choice, index) => {
    const card = mapApiResponseToPromoCard(choice);
    // These defaults replace undefined only. The id is the submit value, else the title, else the
    // position: an untitled third choice gets "2". Two choices with one title and no submit value
    // share an id.
    const { title = card.title, imageUrl = card.imageUrl, submitValue = title || String(index) } = choice;
    return {
      id: submitValue,
      data: {
        content: { items: contentOf({ ...choice, title }, card) },
        graphic: imageUrl ? { variation: "image", imageProps: { uri: imageUrl } } : undefined,
      },
    };
  });
}

function contentOf(
  { title, description, price, badge }: SalesChoice,
  { subtitle, priceLabel, promoText }: PromoCardData,
): ListItemContentItem[] {
  const items: ListItemContentItem[] = [{ inputType: "text", styleName: "bodyBaseMedium", text: title }];
  // An empty or missing text adds no row.
  const line = (text: string | undefined) =>
    text && items.push({ inputType: "text", styleName: "bodySmRegular", text });
  line(description ?? subtitle);
  // A bare price is wrapped, so that both forms are read alike below.
  const lockup: SalesPrice = typeof price === "object" ? price : { amount: price };
  const { amount = "", unit } = lockup;
  // Compared with the empty text instead of tested for truth, so a numeric 0 still counts as a
  // price. Only a missing or empty amount falls back to the card's label.
  if (amount !== "") {
    const size = PRICE_SIZES[lockup.styleIntent ?? ""] ?? "SM";
    items.push({ inputType: "priceLockup", price: amount, size, suffix: Boolean(unit), priceType: unit });
  } else line(priceLabel);
  // The card's promo text is used only when the choice has no badge at all.
  const { text, styleIntent = "" } = badge ?? { text: promoText, styleIntent: "badgeSecondaryActive" };
  if (text) {
    const iconColor = BADGE_COLORS[styleIntent] ?? "";
    // The intent "promo" has a colour of its own in the table, but is passed on as an active
    // badge. An intent without a colour gets no icon either.
    const type = styleIntent === "promo" ? "badgeSecondaryActive" : styleIntent;
    items.push({
      inputType: "badge",
      variation: "status",
      type,
      text,
      iconColor,
      iconName: iconColor && "Offer",
    });
  }
  return items;
}
