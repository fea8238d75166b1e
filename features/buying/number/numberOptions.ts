import { formatInputPhoneNumber, formatMoney } from "@quarvel/core/utils/pure";
import type { NumberPortInSelection, PortInDiscount } from "@quarvel/features/buying/choice";
import { NumberPortInSelectionEnum, PortInOfferDiscountType } from "@quarvel/features/buying/names";
import type { ListRow } from "@quarvel/ui/design-system/list";
import type { TextStyleName } from "@quarvel/ui/design-system/text";
import { type ItemRecord, SideContentType } from "@quarvel/ui/library/choice/items";
import { NumberPortInModals } from "./names";

/** What a customer gets for keeping a number. */
export interface PortInOffer {
  promoOfferId?: string;
  discount?: PortInDiscount;
}

export const NO_DISCOUNT: PortInDiscount = { value: 0, type: PortInOfferDiscountType.FLAT_OFF };

export const discountOf = (offer: PortInOffer | undefined): PortInDiscount => ({
  value: offer?.discount?.value || NO_DISCOUNT.value,
  type: offer?.discount?.type || NO_DISCOUNT.type,
});

export interface NumberOptionTexts {
  text?: string;
  subtext?: string;
  chooseDifferentLinkText?: string;
  /** Before the amount that a kept number saves, and under it. */
  saveText?: string;
  perMonthText?: string;
}

interface NumberOptionInput extends NumberOptionTexts {
  numberPortInSelection: NumberPortInSelection;
  offer?: PortInOffer;
  titleStyleName?: TextStyleName;
  subtitleStyleName?: TextStyleName;
}

/** One of the two options, as a row of the older kit takes it. */
export interface NumberOption {
  isSelected: boolean;
  menuItemData: ItemRecord;
  /** What the offer takes off, for rows that have a place of their own for it. */
  saving?: { title: string; subtitle: string };
  chooseDifferentText?: string;
}

const bodyOf = ({ text, subtext, titleStyleName, subtitleStyleName }: NumberOptionInput) => ({
  title: text,
  subtitle: subtext,
  titleStyleName,
  subtitleStyleName,
});

export function getBringMyNumberPortInButtonData(input: NumberOptionInput): NumberOption {
  const saving = savingOf(input);
  return {
    isSelected: input.numberPortInSelection.option === NumberPortInSelectionEnum.KEEP_MY_NUMBER,
    menuItemData: {
      body: bodyOf(input),
      rightSide: { type: SideContentType.InfoType, data: { texts: saving } },
    },
    saving,
    chooseDifferentText: input.chooseDifferentLinkText,
  };
}

export const getNewNumberPortInButtonData = (input: NumberOptionInput): NumberOption => ({
  isSelected: input.numberPortInSelection.option === NumberPortInSelectionEnum.NEW_NUMBER,
  menuItemData: { body: bodyOf(input) },
  chooseDifferentText: input.chooseDifferentLinkText,
});

/** "Save $120.00", "with bill credits" */
function savingOf({ offer, saveText = "", perMonthText = "" }: NumberOptionInput) {
  if (!offer?.discount) return undefined;
  const { value, type } = offer.discount;
  if (!value) return { title: "", subtitle: "" };
  const amount = type === PortInOfferDiscountType.PERCENTAGE ? `${value}%` : formatMoney(value);
  return { title: `${saveText} ${amount}`.trim(), subtitle: perMonthText };
}

const ONLY_A_NUMBER = /^[\d\s().+-]+$/;

/** The subtitle may also be a sentence, in which a price must stay one. */
const asPhoneNumber = (subtitle = "") =>
  (ONLY_A_NUMBER.test(subtitle) && formatInputPhoneNumber(subtitle)) || subtitle;

export function formatPhoneNumberValue(option: NumberOption): NumberOption {
  const { body } = option.menuItemData;
  if (!body) return option;
  return {
    ...option,
    menuItemData: { ...option.menuItemData, body: { ...body, subtitle: asPhoneNumber(body.subtitle) } },
  };
}

/** The same option as a row of the design system's lists. */
export function getListItem(option: NumberOption | undefined, id: string): ListRow[] {
  if (!option) return [];
  const { title, subtitle = "", titleStyleName, subtitleStyleName } = option.menuItemData.body ?? {};
  const line = (styleName: TextStyleName, children: string | undefined) =>
    ({
      inputType: "text",
      styleName,
      numberOfLines: 2,
      children,
    }) as const;
  const items = [
    line(titleStyleName ?? "headingMdMedium", title),
    line(
      subtitleStyleName ?? "bodyBaseRegular",
      id === NumberPortInModals.KEEP ? asPhoneNumber(subtitle) : subtitle,
    ),
    // These rows have no place at their end for what a kept number saves.
    ...(option.saving?.title
      ? [line("bodySmMedium", `${option.saving.title} ${option.saving.subtitle}`.trim())]
      : []),
  ];
  return [{ id, data: { content: { items } } }];
}
