import { mayHaveArrived } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { getAppSelector } from "@quarvel/core/store";
import { failureWords } from "@quarvel/frame/failure-words";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { isChoiceChanged } from "../devices";
import { readingUnderWay, saveLocationChoice } from "../locationService";
import type { LocationPage } from "../records";
import { reportClick } from "../reports";
import { type LocationCardData, selectLocationCardData } from "../state";
import { text } from "../texts";

interface Sheet {
  page: LocationPage;
  /** What shows once the sheet is closed. */
  below: LocationPage;
  onClose(): void;
}

const ctnsOf = (devices: LocationCardData["devices"]) => devices.map(({ properties }) => properties.ctn);

/** The lines that are switched on in a sheet, until they are saved or dropped. */
export function useDeviceChoice({ devices, labels }: LocationCardData, { page, below, onClose }: Sheet) {
  const saved = ctnsOf(devices);
  // Only what was touched is remembered: an answer that arrives meanwhile brings the others.
  const [switched, setSwitched] = useState<Record<string, boolean>>({});
  const [isPopupDisplayed, setIsPopupDisplayed] = useState(false);
  const chosenAmong = (sharing: string[]) =>
    [...new Set([...sharing, ...Object.keys(switched)])].filter((ctn) => switched[ctn] ?? true);
  const chosen = chosenAmong(saved);

  async function saveNewest() {
    // The request names all that share: one that was switched off elsewhere must not come back.
    await readingUnderWay();
    const newest = getAppSelector(selectLocationCardData)?.devices ?? devices;
    return saveLocationChoice({ ctns: chosenAmong(ctnsOf(newest)) });
  }

  const saving = useSend(saveNewest, {
    isFinal: true,
    onSent() {
      onClose();
      showToast({ iconType: ToastIconType.SUCCESS, title: text("locations.choice.saved") });
    },
  });

  // After a failure nobody knows what is saved, whatever the devices show: another save tells.
  const isChanged = saving.state === "failed" || isChoiceChanged(chosen, saved);

  function save() {
    setIsPopupDisplayed(false);
    void saving.send();
  }

  function askToClose() {
    if (saving.isSending) return;
    reportClick(page, "Close_X", isChanged ? "unsavedChangesModal" : below);
    if (isChanged) setIsPopupDisplayed(true);
    else onClose();
  }

  function closeWithoutSaving() {
    reportClick("unsavedChangesModal", labels.modalUnsavedChangesClose, below);
    setIsPopupDisplayed(false);
    onClose();
  }

  function restore() {
    setSwitched({});
    saving.reset();
  }

  return {
    chosen,
    isChanged,
    isPopupDisplayed,
    state: saving.state,
    failure: mayHaveArrived(saving.error) ? ("unanswered" as const) : ("notSaved" as const),
    reason: failureWords("refused", saving.error),
    choose: (ctn: string, isOn: boolean) => setSwitched((before) => ({ ...before, [ctn]: isOn })),
    keepChoosing: () => setIsPopupDisplayed(false),
    save,
    askToClose,
    closeWithoutSaving,
    restore,
  };
}

export type DeviceChoice = ReturnType<typeof useDeviceChoice>;
