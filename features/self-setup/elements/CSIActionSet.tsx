/*
 * Draws the buttons of an action set and turns a press into a call on the surrounding step. Each
 * supported action gets a slot, in a row or a column, and a button whose look follows the action's
 * style. A press reads the action's data and goes to one of three handlers from ActionContext:
 * modal, camera or general. Outside of a step the handlers are absent, and the optional calls do
 * nothing.
 */
import type { CardNode, ElementProps } from "@quarvel/frame/adaptive-cards";
import { Hairline } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { use } from "react";
import { Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { actionDataOf } from "../document/activationResponse";
import {
  ActionShowCardType,
  ActionStyle,
  MetadataButtonType,
  SUPPORTED_ACTIONS,
} from "../document/vocabulary";
import { ActionContext } from "./ActionContext";
import { useElementSet } from "./elementSets";

/**
 * Typed as unknown so that includes accepts the free text, or undefined, that a card may hold as
 * its buttonType.
 */
const CAMERA_BUTTONS: unknown[] = [
  MetadataButtonType.image,
  MetadataButtonType.video,
  MetadataButtonType.videoLocal,
];

export function CSIActionSet({ data: { actions = [], separator } }: ElementProps) {
  const { utilityButtonGrowth } = useElementSet();
  // The hook must stay to the left of the condition; behind it, it would be called only for some
  // sets, which breaks React's order of hooks.
  const isRow = !useIsTextLarge() && actions.length > 1;

  function slotOf({ style }: CardNode): ViewStyle | undefined {
    if (!isRow) return undefined;
    const isUtility = style?.toLowerCase().startsWith("button-utility");
    // Ordinary buttons start from a basis of 0 and grow alike, so two of them share the row evenly
    // whatever their titles' lengths. A missing style counts as ordinary.
    return isUtility ? { flexGrow: utilityButtonGrowth } : styles.sharedSlot;
  }

  return (
    <View style={styles.set}>
      {separator === true && <Hairline />}
      <View style={[styles.set, isRow && styles.row]}>
        {actions.map(
          (action, index) =>
            SUPPORTED_ACTIONS.includes(action.type) && (
              <View key={`${index}-${action.title}`} style={slotOf(action)}>
                <CSIActionWrapper item={action} />
              </View>
            ),
        )}
      </View>
    </View>
  );
}

function CSIActionWrapper({ item }: { item: CardNode }) {
  const { FlowButton } = useElementSet();
  const { isBusy, handleAction, handleCamera, handleShowModal } = use(ActionContext);
  const { title, style = ActionStyle.PRIMARY_FW } = item;

  function press() {
    // The wrapper only dims the button while busy and does not disable it, so this check is what
    // stops a second press.
    if (isBusy) return;
    const data = actionDataOf(item);
    // Trays are sorted out first, so a show-card action does not reach the other handlers even if
    // its data has a buttonType. Without a card inside, the press does nothing.
    if (item.type === ActionShowCardType)
      return item.card && handleShowModal?.(item.card, data.uiData.analyticsId ?? "");
    return CAMERA_BUTTONS.includes(data.uiData.buttonType) ? handleCamera?.(data) : handleAction?.(data);
  }

  return (
    <View style={isBusy && styles.locked}>
      {style === ActionStyle.SELECTION ? (
        <CSISelectionButton text={title} onPress={press} />
      ) : (
        <FlowButton title={title} style={style} onPress={press} customStyle={styles.button} />
      )}
    </View>
  );
}

/**
 * Drawn here and not taken from the element set, so this tile looks the same in every set, unlike
 * FlowButton.
 */
function CSISelectionButton({ text, onPress }: { text?: string; onPress: () => void }) {
  const { uiContainersNested, uiContainersStroke } = useColors();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.tile,
        { backgroundColor: uiContainersNested, borderColor: uiContainersStroke },
        pressed && styles.pressed,
      ]}
    >
      <Text text={text} styleName="subtitleMedium" customStyle={styles.centred} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  set: { gap: Space.sm },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  sharedSlot: { flexGrow: 2, flexBasis: 0, maxWidth: "80%" },
  button: { alignSelf: "stretch" },
  locked: { opacity: 0.6 },
  pressed: { opacity: 0.8 },
  tile: {
    minHeight: 72,
    justifyContent: "center",
    padding: Space.md,
    borderWidth: BorderWidth.md,
    borderRadius: BorderRadius._16,
  },
  centred: { textAlign: "center" },
});
