/*
 * Keeps the state that the support features share in one Redux slice: labels, cases, device
 * statuses and the two chosen accounts. Importing the module registers the reducer as
 * `supportReducer`, and the selectors at the end read from that key. Gateway statuses are kept by
 * `ban`, extender statuses by serial number.
 */
import { type RootState, reducerManager } from "@quarvel/core/store";
import type { ExtenderStatus, GatewayStatus } from "@quarvel/features/home-network/names";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { CaseListAnswer } from "./caseList";
import type { SupportLabels } from "./supportLabels";

interface InternetAccount {
  ban: string;
  /** Of its gateway. */
  serialNumber?: string;
}

interface SupportState {
  currentBillingService?: unknown;
  /** The response status of the support lander. */
  isAuth?: unknown;
  supportLabelsData?: SupportLabels;
  supportLabelsError?: unknown;
  caseList?: CaseListAnswer;
  caseListError: unknown;
  statusByBan: Record<string, GatewayStatus>;
  statusBySerialNo: Record<string, ExtenderStatus>;
  selectedInternetAccountData: InternetAccount | null;
  /**
   * An object even when there is no wireless account, so `.ban` can be read without a null check.
   * The internet account above can be null.
   */
  selectedWirelessAccountData: { ban: string };
}

const initialState: SupportState = {
  caseListError: false,
  statusByBan: {},
  statusBySerialNo: {},
  selectedInternetAccountData: null,
  selectedWirelessAccountData: { ban: "" },
};

const slice = createSlice({
  name: "support",
  initialState,
  reducers: {
    setCurrentBillingService(state, { payload }: PayloadAction<unknown>) {
      state.currentBillingService = payload;
    },
    setSupportLanderResponseStatus(state, { payload }: PayloadAction<unknown>) {
      state.isAuth = payload;
    },
    // Replaces the whole answer without merging, so a set that the new one lacks is gone. The
    // error of an earlier failure goes with it.
    setSupportLabelsData(state, { payload }: PayloadAction<SupportLabels>) {
      state.supportLabelsData = payload;
      state.supportLabelsError = undefined;
    },
    // Leaves the labels alone, so after a failed refresh both labels and an error are present.
    setSupportLabelsError(state, { payload }: PayloadAction<unknown>) {
      state.supportLabelsError = payload;
    },
    setSupportCaseList(state, { payload }: PayloadAction<CaseListAnswer>) {
      state.caseList = payload;
      state.caseListError = false;
    },
    setSupportCaseListError(state, { payload }: PayloadAction<unknown>) {
      state.caseListError = payload;
    },
    // Replaces the record, so an earlier `rebooting` mark disappears unless `data` carries one.
    setStatusByBan(state, { payload }: PayloadAction<{ ban: string; data: GatewayStatus }>) {
      state.statusByBan[payload.ban] = payload.data;
    },
    setStatusBySerialNo(state, { payload }: PayloadAction<{ serialNo: string; data: ExtenderStatus }>) {
      state.statusBySerialNo[payload.serialNo] = payload.data;
    },
    // The destructured `statusByBan` still belongs to Immer's draft, so writing into it changes
    // the store. Spreading a missing record adds nothing: the first mark for an unknown `ban`
    // gives `{ rebooting: true }` with no status.
    setRebootingByBan({ statusByBan }, { payload }: PayloadAction<{ ban: string; rebooting: boolean }>) {
      const { ban, rebooting } = payload;
      statusByBan[ban] = { ...statusByBan[ban], rebooting };
    },
    setRebootingBySerialNo(state, { payload }: PayloadAction<{ serialNo: string; rebooting: boolean }>) {
      const { serialNo, rebooting } = payload;
      state.statusBySerialNo[serialNo] = { ...state.statusBySerialNo[serialNo], rebooting };
    },
    // Picks two fields, so a caller can pass a whole login account without the rest of it landing
    // in the store. A falsy payload clears the choice, and a missing serial number leaves its key
    // out.
    selectedInternetAccount(state, { payload }: PayloadAction<InternetAccount | null | false | undefined>) {
      state.selectedInternetAccountData = payload
        ? { ban: payload.ban, ...(payload.serialNumber && { serialNumber: payload.serialNumber }) }
        : null;
    },
    selectedWirelessAccount(state, { payload }: PayloadAction<{ ban?: string } | undefined>) {
      state.selectedWirelessAccountData = { ban: payload?.ban ?? "" };
    },
    // Returning a value instead of changing the draft drops labels, cases, statuses and both
    // accounts in one step.
    clearSupportData: () => initialState,
  },
});

reducerManager.registerReducer("supportReducer", slice.reducer);

export const {
  clearSupportData,
  selectedInternetAccount,
  selectedWirelessAccount,
  setCurrentBillingService,
  setRebootingByBan,
  setRebootingBySerialNo,
  setStatusByBan,
  setStatusBySerialNo,
  setSupportCaseList,
  setSupportCaseListError,
  setSupportLabelsData,
  setSupportLabelsError,
  setSupportLanderResponseStatus,
} = slice.actions;

/**
 * The fallback serves a root state that has no `supportReducer` yet. Values come out by reference,
 * so a result changes only when its own field does.
 */
const selector =
  <Key extends keyof SupportState>(key: Key) =>
  (state: RootState): SupportState[Key] =>
    (state.supportReducer ?? initialState)[key];

export const selectInternetAccount = selector("selectedInternetAccountData");
export const selectWirelessAccount = selector("selectedWirelessAccountData");
export const selectStatusByBan = selector("statusByBan");
export const selectStatusBySerialNo = selector("statusBySerialNo");
export const selectSupportLabelsData = selector("supportLabelsData");
export const selectSupportLabelsError = selector("supportLabelsError");
export const selectSupportCaseList = selector("caseList");
export const selectSupportCaseListError = selector("caseListError");
