/*
 * Shows the rows of a choice record and replies with the customer's pick as form data for the
 * record's step. The type sets the path: an option list replies from `choose` with one
 * `selectedValue`, while a multi list gathers ids until `submit` sends them as `selectedValues`.
 * The selection and the show-all state are both remembered against the `choices` record.
 */
import { MAX_ITEMS_BEFORE_TOGGLE, SelectionListTypes } from "@quarvel/features/assistant/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { List, type ListRow } from "@quarvel/ui/design-system/list";
import { useMemo } from "react";
import { View } from "react-native";
import { useAnswer } from "../answer/AnswerContext";
import { layout } from "../answer/layout";
import { useRemembered } from "../answer/useRemembered";
import type { ChoiceListRecord } from "../records";
import { dialogFlowTestIds } from "../testIds";
import { text } from "../texts";
import { mapToUiKitList, rowTitle } from "./choiceRows";

/** An option list sends each new choice at once; a multi list collects them for its button. */
export function SelectionCard({ choices }: { choices: ChoiceListRecord }) {
  const { type, list, choicelist, mappings, button, step } = choices;
  const { reply } = useAnswer();
  // The nested list goes before `choicelist`; with neither, the card has no rows.
  const items = list?.values ?? choicelist;
  // The memo depends on `items` and not on the `[]` fallback, which would be a new array on each
  // render and make the rows be built again.
  const rows = useMemo(() => mapToUiKitList(items ?? [], mappings), [items, mappings]);
  const [selectedItems, setSelectedItems] = useRemembered<string[]>(choices, "selected", () => []);
  const [showsAll, setShowsAll] = useRemembered(
    choices,
    "showsAll",
    () => !!(list?.showAll ?? choices.showAll),
  );

  const isMultiple = type === SelectionListTypes.MULTI_LIST;
  // Only a multi list is shortened, and only above the limit: a list of exactly that many rows
  // shows them all and has no toggle.
  const shouldShowToggle = isMultiple && rows.length > MAX_ITEMS_BEFORE_TOGGLE;
  // Absent until something is chosen, so `submit` is not offered for an empty selection. A record
  // without button values gets no button either.
  const submitButton = isMultiple && selectedItems.length > 0 ? button?.values?.[0] : undefined;

  async function choose(ids: string[], row: ListRow) {
    if (isMultiple) return setSelectedItems(ids);
    // Types other than the two lists stop here, so a press neither marks a row nor sends anything.
    if (type !== SelectionListTypes.OPTION_LIST) return;
    // Marked before the reply is awaited. `selectedItems` in this closure still holds the earlier
    // choice, which is what a failed reply brings back.
    setSelectedItems(ids);
    const outcome = await reply(rowTitle(row), { step, type: "Form", formData: { selectedValue: row.id } });
    // A marked row takes no press, so one that did not arrive loses its mark.
    if (outcome !== "taken") setSelectedItems(selectedItems);
  }

  function submit() {
    const formData = { selectedValues: selectedItems };
    // The first argument follows the app's language, while `userMessage` is the same English word
    // in all of them.
    void reply(text("assistantBlocks.continue"), { step, type: "Form", formData, userMessage: "Continue" });
  }

  return (
    <View style={layout.column}>
      <List
        variant="segmented"
        testID={dialogFlowTestIds.selectionCardList}
        scrollEnabled={false}
        data={shouldShowToggle && !showsAll ? rows.slice(0, MAX_ITEMS_BEFORE_TOGGLE) : rows}
        multiple={isMultiple}
        selectedItemsId={selectedItems}
        onChange={choose}
      />
      {(shouldShowToggle || submitButton) && (
        <View style={layout.centred}>
          {shouldShowToggle && (
            <Button
              size="small"
              variant="tertiary"
              testID={dialogFlowTestIds.selectionCardToggle}
              label={text(showsAll ? "assistantBlocks.showLess" : "assistantBlocks.showAll")}
              onPress={() => setShowsAll(!showsAll)}
            />
          )}
          {submitButton && (
            <Button
              size="small"
              variant="secondary"
              testID={dialogFlowTestIds.selectionCardMultiSubmit}
              label={submitButton.labels || text("assistantBlocks.continue")}
              onPress={submit}
            />
          )}
        </View>
      )}
    </View>
  );
}
