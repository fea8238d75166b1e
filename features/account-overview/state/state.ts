/*
 * Keeps the account overview's part of the store: its cards, their analytics data, the cards
 * waiting for a reload and the welcome center. The reducer answers actions that are mostly defined
 * with the skeleton page, and importing this module registers it. The selectors allow for a store
 * in which it is not yet registered.
 */
import { type RootState, reducerManager } from "@quarvel/core/store";
import type { SkeletonCardEntry } from "@quarvel/core/types";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import {
  AccountOverviewActions,
  addCardToNeedToUpdateSlimCards,
  deleteWelcomeCenterCard,
  removeCardFromNeedToUpdateSlimCard,
  type SlimCardUpdate,
  setAccountSkeletonData,
  setWelcomeCenterCards,
  setWelcomeCenterCardsLoading,
} from "@quarvel/frame/pages/skeleton-page/account-overview";
import { createAction, createReducer } from "@reduxjs/toolkit";

export const LoadingAction = {
  BEFORE_LOADING: "BEFORE_LOADING",
  LOADING: "LOADING",
  LOADED: "LOADED",
} as const;
/**
 * Made from the keys, yet used for the values, which works as long as each key equals its value.
 */
export type LoadingAction = keyof typeof LoadingAction;

export interface SuspendedCanceledLabels {
  title?: string;
  text?: string;
  /** Lists the accounts that are concerned. */
  accounts?: string;
}

interface AccountOverviewState {
  skeletonCards: SkeletonCardEntry[];
  adbReporting?: object;
  /**
   * Holds at most one entry for a card name, which the reducer ensures when it adds one.
   */
  slimFeedNeedToUpdateCards: SlimCardUpdate[];
  suspendedCanceledCardData?: { labels?: SuspendedCanceledLabels };
  welcomeCenter: { phase: LoadingAction; cards: CmsCard[] };
}

const initialState: AccountOverviewState = {
  skeletonCards: [],
  slimFeedNeedToUpdateCards: [],
  welcomeCenter: { phase: LoadingAction.BEFORE_LOADING, cards: [] },
};

const setSuspendedCanceledCard = createAction<AccountOverviewState["suspendedCanceledCardData"]>(
  AccountOverviewActions.SET_SUSPENDED_CANCELED_CARD,
);

/**
 * Compares names alone, so an entry is found even if its `killServerCache` differs.
 */
const without = (cards: SlimCardUpdate[], { cardName }: SlimCardUpdate) =>
  cards.filter((card) => card.cardName !== cardName);

const reducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setAccountSkeletonData, (state, { payload }) => {
      // Joins the cards of all sections in their order; a section without cards adds none.
      // Sections with two, no and three cards give a list of five.
      state.skeletonCards = payload.sections.flatMap(({ cards = [] }) => cards);
      state.adbReporting = payload.analytics;
    })
    .addCase(setSuspendedCanceledCard, (state, { payload }) => {
      state.suspendedCanceledCardData = payload;
    })
    .addCase(addCardToNeedToUpdateSlimCards, (state, { payload }) => {
      // The old entry goes before the new one is appended, so the latest `killServerCache` wins.
      // Adding A to [A, B] gives [B, A].
      state.slimFeedNeedToUpdateCards = [...without(state.slimFeedNeedToUpdateCards, payload), payload];
    })
    .addCase(removeCardFromNeedToUpdateSlimCard, (state, { payload }) => {
      state.slimFeedNeedToUpdateCards = without(state.slimFeedNeedToUpdateCards, payload);
    })
    .addCase(setWelcomeCenterCardsLoading, ({ welcomeCenter }) => {
      // Changes the phase alone, so cards from an earlier load stay in place until the new ones
      // arrive. The assignment is allowed because Redux Toolkit passes a draft of the state.
      welcomeCenter.phase = LoadingAction.LOADING;
    })
    .addCase(setWelcomeCenterCards, (state, { payload: cards = [] }) => ({
      ...state,
      welcomeCenter: { phase: LoadingAction.LOADED, cards },
    }))
    .addCase(deleteWelcomeCenterCard, ({ welcomeCenter }, { payload }) => {
      // Removes every card of that name, not just the first.
      welcomeCenter.cards = welcomeCenter.cards.filter(({ name }) => name !== payload.name);
    });
});

// Runs on import; the name must match the property that `selectAccountOverview` reads.
reducerManager.registerReducer("accountOverviewReducer", reducer);

export const selectAccountOverview = (state: RootState): AccountOverviewState | undefined =>
  state.accountOverviewReducer;

/**
 * Builds the selector of one field. It returns the stored value itself, so the result keeps its
 * identity until the reducer changes that field, and it is undefined before registration.
 */
const field =
  <Key extends keyof AccountOverviewState>(key: Key) =>
  (state: RootState) =>
    selectAccountOverview(state)?.[key];

export const selectAccountOverviewSkeletonCards = field("skeletonCards");
export const selectAccountOverviewAdbReporting = field("adbReporting");
export const selectAccountOverviewSlimFeedNeedToUpdateCards = field("slimFeedNeedToUpdateCards");
export const selectSuspendedCanceledCardData = field("suspendedCanceledCardData");

/**
 * Falls back to the initial state, so callers can read a phase and a list of cards without a
 * check.
 */
export const selectWelcomeCenter = (state: RootState) =>
  (selectAccountOverview(state) ?? initialState).welcomeCenter;
