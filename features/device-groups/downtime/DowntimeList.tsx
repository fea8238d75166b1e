/*
 * Lists the stored schedules as cards, then a card for creating one, and mounts the sheet that
 * both kinds of card open. A single useDowntimes call feeds them all, so cards and sheet share one
 * state.
 */
import type { Group, GroupLabels } from "@quarvel/features/device-groups/names";
import { CreateDowntimeCard, DowntimeCard } from "./DowntimeCard";
import { DowntimeSheet } from "./DowntimeSheet";
import { useDowntimes } from "./useDowntimes";

/** A group's schedules on a page. Here a switch saves at once. */
export function DowntimeList({ group, labels }: { group: Group; labels: GroupLabels }) {
  const downtimes = useDowntimes(group, labels);
  // While a save runs, changingIndex picks the card that spins. A creation has no index, so the
  // create card spins instead.
  const { stored, isBusy, isSaving, changingIndex, open, toggle } = downtimes;

  return (
    <>
      {stored.map((downtime, index) => (
        <DowntimeCard
          key={index}
          downtime={downtime}
          labels={labels}
          showLoader={index === changingIndex}
          disabled={isBusy}
          onToggle={(enabled) => toggle(index, enabled)}
          onEditPress={() => open("edit", index)}
        />
      ))}
      <CreateDowntimeCard
        labels={labels}
        isLoading={isSaving && changingIndex === undefined}
        disabled={isBusy}
        onCreateNewDowntimePress={() => open("create")}
      />
      <DowntimeSheet downtimes={downtimes} labels={labels} />
    </>
  );
}
