import { selectionListFieldStyles } from "@quarvel/features/assistant/conversation";
import { DISABLED_USECASES, DisabledState, getValueMapping, type Mappings } from "@quarvel/features/dialog";
import type { ListItemGraphicProps, ListRow } from "@quarvel/ui/design-system/list";
import type { ChoiceItem } from "../records";

/** Only texts are shown, and what is not one leaves the place to the mapped field. */
const getSelectionListValue = (item: ChoiceItem, mappings: Mappings = {}, field: string) =>
  [item[field], item[mappings[field] ?? ""]].find(
    (value): value is string => typeof value === "string" && value !== "",
  );

const getSubmitValue = (item: ChoiceItem, mappings?: Mappings) =>
  String(getValueMapping(item, mappings, "submitValue", "yields") ?? "");

export function mapToUiKitList(items: ChoiceItem[], mappings?: Mappings): ListRow[] {
  return items.map((item, index) => {
    const submitValue = getSubmitValue(item, mappings);
    const lines = Object.entries(selectionListFieldStyles).flatMap(([field, styleName]) => {
      const text = getSelectionListValue(item, mappings, field);
      return text ? [{ inputType: "text" as const, styleName, text }] : [];
    });
    return {
      id: submitValue || String(index),
      data: {
        content: { items: lines },
        graphic: graphicOf(getSelectionListValue(item, mappings, "imageUrl"), mappings?.usecase),
        disabled: !submitValue && DISABLED_USECASES.includes(mappings?.usecase ?? ""),
      },
    };
  });
}

// A row's picture stands beside its words, so the large one is tall and leaves them half of the width.
const LARGE_PICTURE = { minHeight: 240, width: 140 };

function graphicOf(uri: string | undefined, usecase?: string): ListItemGraphicProps | undefined {
  if (!uri) return undefined;
  return {
    imageProps: { uri, resizeMode: "cover" },
    graphicShape: /svg$/i.test(uri) ? "none" : "full",
    customStyle: usecase === DisabledState.UPGRADEFLOW ? LARGE_PICTURE : undefined,
  };
}

/** What the customer's bubble says of a chosen row: its first line. */
export function rowTitle({ id, data }: ListRow): string {
  const first = data.content.items?.find((item) => item.inputType === "text");
  return typeof first?.text === "string" ? first.text : id;
}
