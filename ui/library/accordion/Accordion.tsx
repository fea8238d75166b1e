import { type StyleProp, View, type ViewStyle } from "react-native";
import { AccordionItem, type AccordionItemRecord } from "./AccordionItem";

export type AccordionProps = {
  items: readonly AccordionItemRecord[];
  customStyle?: StyleProp<ViewStyle>;
};

/** Questions that each open to their answer; several may be open at once. */
export function Accordion({ items, customStyle }: AccordionProps) {
  return (
    <View style={customStyle}>
      {items.map((item, position) => (
        <AccordionItem key={`${position}_${item.header}`} {...item} />
      ))}
    </View>
  );
}
