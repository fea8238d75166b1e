/*
 * Holds the types, fixed values and small lookups that the rest of call blocking builds on. The
 * functions keep no state and leave their input as it was, so a list from the store can be passed
 * in directly. The type guards look at the outer shape only.
 */
import type {
  RingmoatSettingsStatus,
  RingmoatSettingsToggleAction,
  RingmoatSettingsToggleId,
  RingmoatToggle,
} from "@quarvel/features/security/names";

// Reports carry these as texts.
export const SuccessFlag = { Success: "1", Failure: "0" } as const;
/**
 * Shares its name with the constant, so one import brings both the values and the union "1" | "0".
 */
export type SuccessFlag = (typeof SuccessFlag)[keyof typeof SuccessFlag];
export const StatusCode = { Success: "0", Error: "-1" } as const;
export const FlagState = { ON: "1", OFF: "0" } as const;
export type FlagState = (typeof FlagState)[keyof typeof FlagState];

/** How the settings sheet stands. */
export const ModalStates = {
  ENABLED: "enabled",
  DISABLED: "disabled",
  ERROR: "error",
  ERROR_SUBMIT: "error_submit",
  OPT_IN: "opt-in",
} as const;
export type ModalStates = (typeof ModalStates)[keyof typeof ModalStates];

export interface RingmoatSettingsAnswer {
  ctns: RingmoatSettingsStatus[];
}

/** A choice that is offered for a kind of calls. */
export interface RingmoatToggleOption extends Omit<RingmoatToggle, "id"> {
  /**
   * May be missing, because options can be built from usual values before any setting of the line
   * is known.
   */
  id?: RingmoatSettingsToggleId;
  selected: boolean;
}

/** A row of the sheet's list. */
export interface RingmoatRadioEntry {
  radioButton: { title: string; label?: string; selected: boolean };
  option: RingmoatToggleOption;
  ctn: string;
  children: never[];
  /**
   * Sort key, the lowest first: Block is 1, Voicemail 2 and Allow 3.
   */
  order: number;
}

/**
 * One wish for one line. The same object is sent, and handed back unchanged when the customer
 * tries again.
 */
export interface RingmoatToggleChange {
  ctn: string;
  toggle: { id: RingmoatSettingsToggleId; action: RingmoatSettingsToggleAction };
}

/** The toasts of a change. */
export interface RingmoatSettingsTexts {
  /**
   * Any of these may be missing. `ringmoatSettingsUpdate` fills in the titles and the link's
   * words, but passes the two longer messages on as they are.
   */
  successMessage?: string;
  errorTitle?: string;
  errorMessage?: string;
  tryAgainErrorTitle?: string;
  tryAgainErrorMessage?: string;
  tryAgainAction?: string;
}

/**
 * Proves only that there is a list of lines, not what its entries look like. Null and undefined
 * are answered with false.
 */
export const isRingmoatSettingsCtns = (value: unknown): value is RingmoatSettingsAnswer =>
  Array.isArray((value as RingmoatSettingsAnswer | undefined)?.ctns);

export const isRingmoatSettingsStatus = (value: unknown): value is RingmoatSettingsStatus =>
  Array.isArray((value as RingmoatSettingsStatus | undefined)?.toggles);

/**
 * Undefined when the settings were not read or the line lacks this kind, so callers must expect to
 * find nothing.
 */
export const getToggleById = (id: RingmoatSettingsToggleId | undefined, status?: RingmoatSettingsStatus) =>
  status?.toggles.find((toggle) => toggle.id === id);

/**
 * Copies the list and the one changed toggle, whose other fields stay. An id that the line lacks
 * changes nothing; no toggle is ever added.
 */
export const getTogglesWithUpdatedSelection = (
  toggles: readonly RingmoatToggle[],
  { action }: Pick<RingmoatToggleOption, "action">,
  id: RingmoatSettingsToggleId,
): RingmoatToggle[] => toggles.map((toggle) => (toggle.id === id ? { ...toggle, action } : toggle));

/** The lines whose settings can be read: nobody has enrolled the others yet. */
export const getFilteredCtnsIds = (devices: readonly { ctn?: string; isOptIn?: boolean }[]): string[] =>
  devices.flatMap(({ ctn, isOptIn }) => (ctn && !isOptIn ? [ctn] : []));

/** On where such calls do not ring. */
export const getToggleState = (toggle: Pick<RingmoatToggle, "action"> | undefined): FlagState =>
  toggle && toggle.action !== "Allow" ? FlagState.ON : FlagState.OFF;

/**
 * Takes both 0 and 200 for success, as numbers or as texts: "200" gives "1", while 409 gives "0".
 */
export const getSuccessFlag = (statusCode: number | string): SuccessFlag =>
  [0, 200].includes(Number(statusCode)) ? SuccessFlag.Success : SuccessFlag.Failure;
