/*
 * Shows the bottom sheet in one of three modes: a list of schedules with switches, or the form for
 * a new or an existing one. All state lives in the Downtimes object of the caller. From the list,
 * a card's press calls open again, which turns the same sheet into the form.
 */
import type { GroupLabels } from "@quarvel/features/device-groups/names";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import { CreateDowntimeCard, DowntimeCard } from "./DowntimeCard";
import { ScheduleDowntime } from "./ScheduleDowntime";
import type { Downtimes } from "./useDowntimes";

/**
 * Maps each mode to a label key. The const assertion keeps the keys literal, so they can index the
 * labels.
 */
const TITLES = { create: "newDowntimeTitle", edit: "editDowntimeTitle", manage: "downtimesHeader" } as const;

export function DowntimeSheet({ downtimes, labels }: { downtimes: Downtimes; labels: GroupLabels }) {
  const { sheet, open } = downtimes;
  // Empty only before the first opening. A closed sheet keeps its data with isVisible false, so
  // the modal stays mounted and still has its content while it closes.
  if (!sheet) return null;

  return (
    <Modal
      variation="bottomSheet"
      isVisible={sheet.isVisible}
      // A form would be lost by a press beside it. The list is saved when it closes.
      closesOnBackdrop={sheet.mode === "manage"}
      onCloseModal={downtimes.onCloseModalPress}
      headerText={labels[TITLES[sheet.mode]]}
      accessibilityCloseButtonLabel={labels.close}
      customContentViewStyle={styles.content}
    >
      {sheet.mode === "manage" ? (
        <>
          <Text styleName="bodySmRegular" text={labels.manageDowntimesDesc} />
          {sheet.list.map((downtime, index) => (
            <DowntimeCard
              key={index}
              downtime={downtime}
              labels={labels}
              onToggle={(enabled) => downtimes.switchInSheet(index, enabled)}
              onEditPress={() => open("edit", index)}
            />
          ))}
          <CreateDowntimeCard labels={labels} onCreateNewDowntimePress={() => open("create")} />
        </>
      ) : (
        <ScheduleDowntime
          key={sheet.opening}
          labels={labels}
          firstValues={downtimes.firstValues}
          isDuplicate={downtimes.isDuplicate}
          onSave={downtimes.onSaveDowntime}
          onDelete={downtimes.onDeletePress}
        />
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { gap: Space.sm, paddingHorizontal: Space.lg } });
