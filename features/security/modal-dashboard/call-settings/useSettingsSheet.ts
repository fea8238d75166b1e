import { useSend } from "@quarvel/core/sending";
import { getAppSelector, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  createRadioButtons,
  determineModalState,
  generateRingmoatSettingsToggle,
  getToggleById,
  getTogglesWithUpdatedSelection,
  handleTogglesUpdate,
  isRingmoatSettingsStatus,
  ModalStates,
} from "@quarvel/features/security/call-blocking";
import {
  RingmoatSettingsToggleAction as Actions,
  type RingmoatSettingsToggleAction,
  RingmoatSettingsToggleId,
} from "@quarvel/features/security/names";
import { selectMsdbDevices, selectMsdbRedesignLabels } from "@quarvel/features/security/state";
import { useEffect, useRef, useState } from "react";
import { selectRingmoatStatus } from "../selectRingmoatStatus";
import type { SettingsScreenProps } from "./SettingsScreen";

/** Fraud leaves no messages. */
const OFFERED: Record<RingmoatSettingsToggleId, RingmoatSettingsToggleAction[]> = {
  [RingmoatSettingsToggleId.SPAM]: [Actions.BLOCK, Actions.VOICEMAIL, Actions.ALLOW],
  [RingmoatSettingsToggleId.FRAUD]: [Actions.BLOCK, Actions.ALLOW],
};

type Sheet = Pick<
  SettingsScreenProps,
  | "isOptIn"
  | "settingsContent"
  | "ringmoatSettingsToggleId"
  | "reFetchCallSettingsToggles"
  | "handleModalClose"
>;

/** One kind of a line's calls: what may happen to them, what the customer chose, and how saving goes. */
export function useSettingsSheet({
  isOptIn,
  settingsContent,
  ringmoatSettingsToggleId: id,
  ...sheet
}: Sheet) {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectRingmoatStatus);
  const redesignLabels = useAppSelector(selectMsdbRedesignLabels);
  const [isReading, setIsReading] = useState(!isOptIn);
  const [hasFailedToSave, setHasFailedToSave] = useState(false);
  const [chosen, choose] = useState<RingmoatSettingsToggleAction>();

  // All settings of the line are sent together: the others must be as they are now.
  const reading = useRef<Promise<void>>(undefined);
  function read() {
    setIsReading(true);
    reading.current = sheet.reFetchCallSettingsToggles().then(() => setIsReading(false));
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    if (!isOptIn) read();
  }, []);

  const current = getToggleById(id, status);
  const action = chosen ?? current?.action;

  async function save(isRetry: boolean): Promise<ServiceResult<true>> {
    if (isRetry) read();
    await reading.current;
    const latest = getAppSelector(selectRingmoatStatus);
    if (!action || !isRingmoatSettingsStatus(latest)) return [new Error("No settings"), undefined];
    const toggles = getTogglesWithUpdatedSelection(latest.toggles, { action }, id);
    const index = getAppSelector(selectMsdbDevices).findIndex(({ ctn }) => ctn === latest.ctn);
    const isSaved = await handleTogglesUpdate(toggles, latest, index, dispatch, id);
    return isSaved ? [undefined, true] : [new Error("Not saved"), undefined];
  }
  const sending = useSend(save, {
    onSent: () => sheet.handleModalClose?.(),
    onFailed: () => setHasFailedToSave(true),
    isFinal: true,
  });

  const given = { ringmoatSettingsStatus: status, ringmoatSettingsToggleId: id };
  return {
    isLoading: isReading && !status && !hasFailedToSave,
    state: hasFailedToSave ? ModalStates.ERROR_SUBMIT : determineModalState(isOptIn, given),
    entries: createRadioButtons(
      generateRingmoatSettingsToggle(action && { id, ...current, action }, OFFERED[id], { id }),
      status?.ctn ?? "",
      settingsContent,
      redesignLabels,
    ),
    choose,
    read,
    save: sending.send,
    isSaving: sending.isSending,
  };
}
