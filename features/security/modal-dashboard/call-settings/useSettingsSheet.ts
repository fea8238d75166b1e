import { mayHaveArrived, NotMade } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  createRadioButtons,
  determineModalState,
  generateRingmoatSettingsToggle,
  getToggleById,
  handleTogglesUpdate,
  isRingmoatSettingsStatus,
  ModalStates,
} from "@quarvel/features/security/call-blocking";
import {
  RingmoatSettingsToggleAction as Actions,
  type RingmoatSettingsToggleAction,
  RingmoatSettingsToggleId,
} from "@quarvel/features/security/names";
import {
  selectCurrentMsdbDevice,
  selectMsdbDevices,
  selectMsdbRedesignLabels,
} from "@quarvel/features/security/state";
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

const currentLine = () => getAppSelector(selectCurrentMsdbDevice)?.ctn;

/** The line that the sheet was opened for. Once its phone has left the list, another one takes its place there. */
function useOwnLine(onGone: () => void): string | undefined {
  const [line] = useState(currentLine);
  const isListed = useAppSelector((state) => selectMsdbDevices(state).some(({ ctn }) => ctn === line));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leaves once
  useEffect(() => {
    if (!isListed) onGone();
  }, [isListed]);
  return line;
}

/** One kind of a line's calls: what may happen to them, what the customer chose, and how saving goes. */
export function useSettingsSheet({
  isOptIn,
  settingsContent,
  ringmoatSettingsToggleId: id,
  ...sheet
}: Sheet) {
  const status = useAppSelector(selectRingmoatStatus);
  const redesignLabels = useAppSelector(selectMsdbRedesignLabels);
  const [isReading, setIsReading] = useState(!isOptIn);
  const [saveFailure, setSaveFailure] = useState<Error>();
  const [chosen, choose] = useState<RingmoatSettingsToggleAction>();
  const line = useOwnLine(() => sheet.handleModalClose?.());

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

  async function save(isRetry: boolean): Promise<ServiceResult<unknown>> {
    if (isRetry) read();
    await reading.current;
    const latest = getAppSelector(selectRingmoatStatus);
    if (currentLine() !== line) return [new NotMade("The phone has left the list"), undefined];
    if (!action || !isRingmoatSettingsStatus(latest)) return [new NotMade("No settings"), undefined];
    return handleTogglesUpdate(latest, { id, action });
  }
  const sending = useSend(save, {
    onSent: () => sheet.handleModalClose?.(),
    onFailed: setSaveFailure,
    isFinal: true,
  });

  const given = { ringmoatSettingsStatus: status, ringmoatSettingsToggleId: id };
  return {
    isLoading: isReading && !status && !saveFailure,
    state: saveFailure ? ModalStates.ERROR_SUBMIT : determineModalState(isOptIn, given),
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
    /** Neither the answer nor the settings have told. */
    isOutcomeOpen: !!saveFailure && mayHaveArrived(saveFailure),
  };
}
