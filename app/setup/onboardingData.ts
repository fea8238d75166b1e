/*
 * Keeps the back end's onboarding answer in the app's store and describes its shape. The reducer
 * has to be registered before an answer can be kept. After that setOnboardingData puts an answer
 * in, and the selector or getOnboardingData reads it. Readers get null both before registration
 * and when there is no answer.
 */
import {
  createAppSelector,
  getAppSelector,
  getScopedDispatch,
  type RootState,
  reducerManager,
} from "@quarvel/core/store";
import type { PanelIdName, Placement } from "@quarvel/core/types";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

export interface OnboardingToggleItem {
  key?: string;
  title: string;
  subtitle: string;
  isEnabledByDefault?: boolean;
}

export interface OnboardingPanel {
  panelId: PanelIdName;
  title: string;
  subtitle: string;
  imageUrl: string;
  /** "top" puts the picture above the text, anything else below. */
  imagePosition: Placement;
  isTermsAndConditionsPanel?: boolean;
  toggles?: OnboardingToggleItem[];
  cta?: { title: string };
}

/** The way out of the onboarding. */
export interface OnboardingClose {
  title: string;
  /** An impression click, as the server wants it reported. */
  analyticsImpressionClick?: object;
}

/** The back end's answer as it comes. */
export interface OnboardingFlowData {
  /**
   * With an empty list the onboarding is not due, and the single setup pages come instead.
   */
  data: { panels: OnboardingPanel[]; ctaClose?: OnboardingClose };
}

/**
 * Registration and selector must agree on this key. The slice's own name only begins its action
 * types.
 */
const STORE_KEY = "onboardingReducer";

interface OnboardingState {
  onboardingData?: OnboardingFlowData;
}

const initialState: OnboardingState = {};

const slice = createSlice({
  name: "onboarding",
  initialState,
  reducers: {
    // An answer replaces the last one whole; nothing is merged. Null, as after a failed fetch,
    // empties the state just as clearOnboardingData does.
    setOnboardingData: (_state, { payload }: PayloadAction<OnboardingFlowData | null | undefined>) => ({
      onboardingData: payload ?? undefined,
    }),
    clearOnboardingData: () => initialState,
  },
});

export const { setOnboardingData, clearOnboardingData } = slice.actions;

export const onboardingDispatch = getScopedDispatch();

export const registerOnboardingReducer = () =>
  reducerManager.registerReducer(STORE_KEY, slice.reducer, { isKept: true });

export const onboardingDataSelector = createAppSelector(
  (state: RootState): OnboardingFlowData | null =>
    (state[STORE_KEY] as OnboardingState | undefined)?.onboardingData ?? null,
);

export const getOnboardingData = () => getAppSelector(onboardingDataSelector);
