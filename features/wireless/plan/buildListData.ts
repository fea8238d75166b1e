/*
 * Turns cost details into rows for the design system's list. Costs come first, as modifiers,
 * device item and total, and the calls to action follow. Colors and the line come in as arguments,
 * so nothing here depends on React; the line is used only later, when a press hands it to
 * followPlanCta.
 */
import { type Dollars, formatMoney, plainText } from "@quarvel/core/utils/pure";
import type { PageLine } from "@quarvel/features/wireless/line";
import type { ListItemContentItem, ListRow } from "@quarvel/ui/design-system/list";
import { followPlanCta, type PlanCta } from "./planOverview";

interface Cost {
  title: string;
  description?: string;
  /** Below zero for a discount. */
  amount: Dollars;
}

/**
 * Each field may be missing: an absent list counts as empty, and an absent total or device item
 * simply has no row.
 */
export interface CostDetailsData {
  totalCharges?: Cost;
  /** The device's installment. */
  deviceItem?: Cost;
  /** The plan, and all else that adds to it or comes off it. */
  costModifiers?: Cost[];
  planOverviewCtas?: PlanCta[];
  legalText?: string;
}

interface ListInput {
  costDetailsData: CostDetailsData;
  colors: { priceGreen: string; priceDefault: string; chevronColor: string };
  params: PageLine;
}

/** What is charged, its sum, and the ways on. */
export function buildListData({ costDetailsData, colors, params }: ListInput): ListRow[] {
  const { totalCharges, deviceItem, costModifiers = [], planOverviewCtas = [] } = costDetailsData;

  // The total differs only in its text style, which title and amount share. Only amounts below
  // zero turn green: -10 is green, while 0 and an amount that Number can't read stay in the
  // default color, as NaN < 0 is false.
  function costRow({ title, description, amount }: Cost, isTotal = false): ListRow["data"] {
    const styleName = isTotal ? "headingSmBold" : "bodyBaseRegular";
    const color = Number(amount) < 0 ? colors.priceGreen : colors.priceDefault;
    const items: ListItemContentItem[] = [{ inputType: "text", styleName, text: plainText(title) }];
    if (description) items.push({ inputType: "text", styleName: "bodyXsRegular", text: description });
    return {
      content: { items },
      trailing: {
        items: [
          {
            variation: "textRight",
            styleName,
            text: formatMoney(amount),
            customStyle: { color, fontVariant: ["tabular-nums"] },
          },
        ],
      },
    };
  }

  const ctaRow = (cta: PlanCta): ListRow["data"] => ({
    content: { items: [{ inputType: "text", styleName: "bodyBaseMedium", text: cta.title }] },
    trailing: { items: [{ variation: "chevronRight", color: colors.chevronColor }] },
    onPress: () => followPlanCta(cta, params),
  });

  // costRow is wrapped in an arrow function because map also passes the index, which would land in
  // isTotal and make the second modifier (index 1) look like a total. ctaRow takes one argument
  // and needs no wrapper. Ids are positions in the joined list: two modifiers, no device item and
  // a total give "0", "1" and "2".
  return [
    ...costModifiers.map((cost) => costRow(cost)),
    ...(deviceItem ? [costRow(deviceItem)] : []),
    ...(totalCharges ? [costRow(totalCharges, true)] : []),
    ...planOverviewCtas.map(ctaRow),
  ].map((data, index) => ({ id: String(index), data }));
}
