import { useNewest } from "@quarvel/core/utils/hooks";
import { isEqual } from "@quarvel/core/utils/pure";
import {
  type HomeGroups,
  hasSameMembers,
  validateDeviceGroupName,
  withMemberToggled,
} from "@quarvel/features/device-groups/actions";
import type { GroupDevice, NewGroup } from "@quarvel/features/device-groups/names";
import { useCallback, useRef, useState } from "react";
import type { TextInput } from "react-native";

export type GroupDraft = ReturnType<typeof useGroupDraft>;

/** What a group's form remembers. A new group begins without a name. */
export function useGroupDraft(
  { groups, labels }: HomeGroups,
  { ban, name, imageName, devices, mobilityDevices }: NewGroup,
) {
  const [values, setValues] = useState<NewGroup>({ ban, name, imageName, devices, mobilityDevices });
  // As the form has found it, or saved it last. Others may change the group meanwhile.
  const [drawn, setDrawn] = useState(values);
  const [hasFailed, setHasFailed] = useState(false);
  // The home may list what was sent last, its answer lost: that is then no other group's name.
  const [sentName, setSentName] = useState<string>();
  const [isNameErrorForced, setIsNameErrorForced] = useState(false);
  const nameField = useRef<TextInput>(null);

  const checkName = (text: string) =>
    validateDeviceGroupName({
      text,
      duplicateNameSet: new Set(
        groups.filter((group) => group.name !== sentName).map((group) => group.name.toLowerCase()),
      ),
      existingName: name,
      messages: {
        required: labels.completeRequiredFieldDesc,
        duplicate: labels.duplicateDGNameError,
        length: labels.nameLengthError,
        invalidCharacters: labels.nameCharactersError,
      },
    });
  const isNameValid = checkName(values.name).valid;
  const trimmed = { ...values, name: values.name.trim() };
  const newest = useNewest(trimmed);
  const differsFrom = (group: Omit<NewGroup, "ban">) =>
    trimmed.name !== group.name || trimmed.imageName !== group.imageName || !hasSameMembers(trimmed, group);

  return {
    values,
    trimmed,
    drawn,
    hasChanges:
      hasFailed || (differsFrom(drawn) && differsFrom({ name, imageName, devices, mobilityDevices })),
    hasFailed,
    onActionFailure: () => setHasFailed(true),
    nameField,
    checkName,
    showNameError: isNameErrorForced && !isNameValid,
    change: (changes: Partial<NewGroup>) => setValues((before) => ({ ...before, ...changes })),
    toggleDevice: useCallback(
      (device: GroupDevice) => setValues((before) => withMemberToggled(before, device)),
      [],
    ),
    /** For what closes the form after a save: its outcome may show only when the customer is at work on it again. */
    unlessEdited: (close: () => void) => () => {
      setDrawn(trimmed);
      setHasFailed(false);
      if (isEqual(newest.current, trimmed)) close();
    },
    /** Sends the customer to the name field unless the name will do. */
    confirmName(): boolean {
      setIsNameErrorForced(!isNameValid);
      if (isNameValid) setSentName(values.name.trim());
      if (!isNameValid) nameField.current?.focus();
      return isNameValid;
    },
  };
}
