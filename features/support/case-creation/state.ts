/*
 * Keeps the state of the flow in a Redux slice: the flow as loaded, its steps, the answers, the
 * unsaved texts and the confirmation. An answer lives in two maps under the same id, one for what
 * is shown and one for the value; saveAnswer writes both, and clearing an answer removes both.
 * Texts still being typed are held apart from the answers, by step, and have their own clearing
 * action.
 */
import { tryHandleApplicationError } from "@quarvel/core/errors";
import { HttpError } from "@quarvel/core/network";
import { type AppDispatch, type RootState, reducerManager } from "@quarvel/core/store";
import {
  type CaseConfirmation,
  CaseCreationInputFieldId,
  type CaseFlow,
} from "@quarvel/features/support/case-names";
import { askCaseCreation } from "@quarvel/features/support/case-service";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Tracked } from "./answers";

interface CaseCreationState {
  /** As it was first loaded. */
  caseCreation?: CaseFlow;
  /** Its steps, with those that were loaded on the way. */
  caseCreationUserSelections: Pick<CaseFlow, "steps">;
  /**
   * What is shown of each answer. Its keys must match those of caseCreationFormData, so a change
   * to one map belongs in the other as well.
   */
  caseCreationUserSelectionTracking: Record<string, Tracked>;
  /** Holds whole card and bank numbers: it is emptied when the flow closes. */
  caseCreationFormData: Record<string, unknown>;
  /** What stands in a step's fields and is not saved yet, by step and field. */
  typedOnStep: Record<string, Record<string, string>>;
  caseConfirmationData?: CaseConfirmation;
}

const initialState: CaseCreationState = {
  caseCreationUserSelections: { steps: {} },
  caseCreationUserSelectionTracking: {},
  caseCreationFormData: {},
  typedOnStep: {},
};

const slice = createSlice({
  name: "caseCreation",
  initialState,
  reducers: {
    // Builds a new state instead of changing the old one, so that answers, typed texts and the
    // confirmation of an earlier flow do not carry over.
    setSupportCaseCreation: (_state, { payload }: PayloadAction<CaseFlow>) => ({
      ...initialState,
      caseCreation: payload,
      caseCreationUserSelections: { steps: payload.steps },
    }),
    setSupportCaseCreationUserSel(state, { payload }: PayloadAction<CaseFlow>) {
      // Merges by key: a step that is loaded again replaces its earlier form, and the others stay.
      // Immer copies on write, so caseCreation keeps its steps as first loaded, although both
      // start from the same object.
      Object.assign(state.caseCreationUserSelections.steps, payload.steps);
    },
    setSupportCaseCreationUserSelectionTracking(
      state,
      { payload }: PayloadAction<{ id: string; value: Tracked }>,
    ) {
      state.caseCreationUserSelectionTracking[payload.id] = payload.value;
    },
    setSupportCaseCreationFormData(state, { payload }: PayloadAction<{ id: string; value: unknown }>) {
      state.caseCreationFormData[payload.id] = payload.value;
    },
    clearFormFieldUserSelectionTracking(state, { payload: id }: PayloadAction<string>) {
      delete state.caseCreationUserSelectionTracking[id];
      delete state.caseCreationFormData[id];
    },
    setTyped(state, { payload }: PayloadAction<{ step: string; id: string; text: string }>) {
      const { step, id, text } = payload;
      // Spreading undefined gives an empty object, so the first text typed on a step needs no
      // preparation.
      state.typedOnStep[step] = { ...state.typedOnStep[step], [id]: text };
    },
    clearTyped(state, { payload: step }: PayloadAction<string>) {
      delete state.typedOnStep[step];
    },
    // Removes what the customer has entered. The flow, its loaded steps and the confirmation stay.
    clearCaseCreationUserSelectionTracking(state) {
      state.caseCreationUserSelectionTracking = {};
      state.caseCreationFormData = {};
      state.typedOnStep = {};
    },
    setConfirmationData(state, { payload }: PayloadAction<CaseConfirmation | undefined>) {
      state.caseConfirmationData = payload;
    },
  },
});

// Runs when this module is first imported; until then the store has no such slice, which is why
// own has a fallback.
reducerManager.registerReducer("caseCreation", slice.reducer);

const { actions } = slice;
export const {
  clearCaseCreationUserSelectionTracking,
  clearFormFieldUserSelectionTracking,
  clearTyped,
  setConfirmationData,
  setSupportCaseCreation,
  setSupportCaseCreationUserSel,
  setTyped,
} = actions;

/**
 * Writes both halves of an answer. The two setters are not exported, so other modules can't store
 * one half without the other.
 */
export const saveAnswer = (id: string, shown: Tracked, value: unknown) => (dispatch: AppDispatch) => {
  dispatch(actions.setSupportCaseCreationUserSelectionTracking({ id, value: shown }));
  dispatch(actions.setSupportCaseCreationFormData({ id, value }));
};

/** The flow, or one of its dynamic steps. Whoever asked stores it, if they are still there by then. */
export async function fetchSuppportCaseCreation(paramsKey?: string, ban?: string) {
  // A dynamic step needs both the key and the account; with only one of them the whole flow is
  // asked for.
  const result = await askCaseCreation(paramsKey && ban ? { paramsKey, selectedBan: ban } : undefined);
  const [error] = result;
  // The error is handed on here and still returned, so the caller has to deal with a failed result
  // too. Errors of other kinds are only returned.
  if (error instanceof HttpError) tryHandleApplicationError(error.response.status, error.error);
  return result;
}

/**
 * The fallback is one shared constant, so selectors return the same reference each time and do not
 * cause needless renders.
 */
const own = (state: RootState): CaseCreationState => state.caseCreation ?? initialState;

export const selectFlow = (state: RootState) => own(state).caseCreation;
export const selectSteps = (state: RootState) => own(state).caseCreationUserSelections.steps;
export const selectTracking = (state: RootState) => own(state).caseCreationUserSelectionTracking;
export const selectDescription = (state: RootState): string =>
  own(state).caseCreationUserSelectionTracking[CaseCreationInputFieldId.ISSUE_DESCRIPTION]?.title ?? "";
export const selectFormData = (state: RootState) => own(state).caseCreationFormData;
/**
 * Makes a selector for one step; it gives undefined when nothing typed is waiting there.
 */
export const selectTypedOnStep = (step: string) => (state: RootState) => own(state).typedOnStep[step];
export const selectConfirmation = (state: RootState) => own(state).caseConfirmationData;
