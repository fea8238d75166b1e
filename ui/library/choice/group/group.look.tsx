/*
 * Draws choice groups on one sheet: an accordion with its first row open, and the same menu twice,
 * for a single choice and for several. Each group keeps its own choice, so a press in one leaves
 * the others alone.
 */
import { type ItemRecord, SideContentType } from "@quarvel/ui/library/choice/items";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { GroupTemplate } from "./GroupTemplate";

const { InfoType, InputType } = SideContentType;
/**
 * `as const` keeps the type names literal, which lets `satisfies ItemRecord` below check them
 * without widening the rows.
 */
const chevron = {
  type: InputType,
  data: { type: "AnimatedChevron", props: { animationDurationMS: 200 } },
} as const;

const included = ["Gateway", "Wi-Fi security"].map((title) => ({
  cardType: { body: { title }, rightSide: chevron } satisfies ItemRecord,
  expandedView: <TextWithStyle styleName="bodySmRegular" text="Included at no extra cost." />,
  expandedContainerStyle: { paddingHorizontal: Spacing.M, paddingBottom: Spacing.M },
}));

/**
 * Three rows that differ only in the input on their left. Both states have the same bottom margin,
 * so a row keeps its distance when it is chosen.
 */
const plans = (["RadioButton", "Checkbox", "CheckMark"] as const).map((type) => ({
  fillWithColor: true,
  containerStyles: {
    containerStyle: { marginBottom: Spacing.S },
    selectedContainerStyle: { marginBottom: Spacing.S },
  },
  cardType: {
    leftSide: { type: InputType, data: { type } },
    body: { title: "Protect Plus", subtitle: "Loss, theft and damage" },
    rightSide: { type: InfoType, data: { texts: { title: "$17.00", subtitle: "a month" } } },
  } satisfies ItemRecord,
}));

/**
 * The first menu starts with the radio button chosen and the other two not, the second with all
 * three, so checkbox and check mark can be seen in both states.
 */
export default function GroupSheet() {
  const { BACKGROUND } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: BACKGROUND }}>
      <GroupTemplate
        templateName="Accordion"
        multiSelect
        data={included}
        initialSelectedElements={[true]}
        customItemSeparatorStyle={{ height: 1, backgroundColor: "OUTLINE" }}
      />
      <GroupTemplate templateName="Menu" data={plans} initialSelectedElements={[true]} />
      <GroupTemplate
        templateName="Menu"
        multiSelect
        data={plans}
        initialSelectedElements={[true, true, true]}
      />
    </View>
  );
}
