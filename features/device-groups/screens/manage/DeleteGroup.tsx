/*
 * Deletes a group after the customer has confirmed it in a sheet. The press on the button merely
 * opens the question; the confirmation closes it and sends the request, whose progress is then
 * read back from the store.
 */
import { useAppSelector } from "@quarvel/core/store";
import {
  deleteDeviceGroups,
  deviceGroupTextReplace,
  selectChangeOf,
} from "@quarvel/features/device-groups/actions";
import type { GroupProps } from "@quarvel/features/device-groups/cards";
import { DeleteTextBtn } from "@quarvel/features/device-groups/downtime";
import { useState } from "react";
import { QuestionSheet } from "../QuestionSheet";

export function DeleteGroup({ group, labels }: GroupProps) {
  // Undefined means that no change of this group is under way. Any change disables the button, but
  // its spinner turns for "delete" alone, so an update leaves it disabled without one.
  const change = useAppSelector(selectChangeOf(group.id));
  const [isAsked, setIsAsked] = useState(false);
  const close = () => setIsAsked(false);

  function onDeletePress() {
    close();
    deleteDeviceGroups(group);
  }

  return (
    <>
      <DeleteTextBtn
        label={labels.deleteGroupLabel}
        isLoading={change === "delete"}
        disabled={change !== undefined}
        onPress={() => setIsAsked(true)}
      />
      <QuestionSheet
        isVisible={isAsked}
        title={deviceGroupTextReplace(group.name, labels.deleteDeviceGroupTitle)}
        description={labels.deleteDeviceGroupDesc}
        closeLabel={labels.close}
        primaryButton={{ text: labels.deleteGroupLabel, onPress: onDeletePress }}
        secondaryButton={{ text: labels.keepThisGroupLabel, onPress: close }}
        onClose={close}
      />
    </>
  );
}
