/*
 * Draws options that behave as radio buttons, along with the other items of their container. The
 * choice is not kept here: it is read from ActionContext as a list of values and changed through
 * the setter found there. A press replaces that list, which marks the chosen option and shows or
 * hides the items tied to a value.
 */
import { type CardNode, textOf } from "@quarvel/frame/adaptive-cards";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type ComponentType, use } from "react";
import { StyleSheet, View } from "react-native";
import { actionDataOf } from "../document/activationResponse";
import { ActionSetType, CSIImageStyle, ImageType } from "../document/vocabulary";
import { ActionContext } from "./ActionContext";
import { CSIImage } from "./pictures";

interface CableSelectionProps {
  data: CardNode;
  /** Draws the items that are no options. */
  Footer: ComponentType<{ item: CardNode }>;
}

/** The actions of its action sets are options, of which one at most is chosen. An item `for` an option shows with it. */
export function CableSelection({ data: { items = [] }, Footer }: CableSelectionProps) {
  const { selectedItems = [], setSelectedItems } = use(ActionContext);
  // The updater form works from the latest list. With ["a"] chosen, pressing "b" gives ["b"], and
  // pressing "a" again gives []. Without a setter in the context a press changes nothing.
  const toggle = (value: string) => setSelectedItems?.((chosen) => (chosen.includes(value) ? [] : [value]));

  return (
    <View style={styles.list}>
      {items.map((item, index) => {
        // The index counts hidden items too, since map visits them as well, so a key stays the
        // same when an item before it appears or goes.
        const key = `${index}-${item.type}`;
        if (item.type === ActionSetType) {
          return <SelectableItem key={key} item={item} selectedItems={selectedItems} onChange={toggle} />;
        }
        // An item without `for` is shown whatever is chosen. With ["b"] chosen, an item for "a" is
        // left out and one for "b" is drawn.
        const option = textOf(item.for);
        return (!option || selectedItems.includes(option)) && <Footer key={key} item={item} />;
      })}
    </View>
  );
}

interface SelectableItemProps {
  item: CardNode;
  selectedItems: string[];
  onChange: (value: string) => void;
}

function SelectableItem({ item: { actions = [] }, selectedItems, onChange }: SelectableItemProps) {
  const colors = useColors();
  const chosenLook = { backgroundColor: colors.uiListBackplateActive, borderColor: colors.uiBorderActive };
  const plainLook = { backgroundColor: colors.uiContainersNested, borderColor: colors.uiContainersStroke };

  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      {actions.map((option) => {
        // The value from the action's data comes first, then the title, then an empty string. It
        // serves as the React key, as the entry in the selection and as what `for` is compared
        // with, so it must differ between options.
        const value = textOf(actionDataOf(option).value) ?? option.title ?? "";
        // A missing or empty url draws no picture. Otherwise a small image element is made up on
        // the spot, so that CSIImage can draw it like one that came with the card.
        const url = textOf(option.iconUrl);
        // The box for the check mark keeps its width when it is empty, so titles do not shift as
        // the choice moves.
        const isChosen = selectedItems.includes(value);
        return (
          <ChoicePressable
            key={value}
            kind="radio"
            isOn={isChosen}
            onPress={() => onChange(value)}
            style={[styles.option, isChosen ? chosenLook : plainLook]}
          >
            {url ? <CSIImage data={{ type: ImageType, url, size: CSIImageStyle.MEDIUM }} /> : null}
            <Text text={option.title} styleName="subtitleMedium" customStyle={styles.title} />
            <View style={styles.mark}>
              {isChosen && <MyQuarvelIcons.CheckCircleFilled size={IconSize._MD} colorKey="iconLink" />}
            </View>
          </ChoicePressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: Space.sm },
  option: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    padding: Space.md,
    borderWidth: BorderWidth.md,
    borderRadius: BorderRadius._16,
  },
  title: { flex: 1 },
  mark: { width: IconSize._MD },
});
