/*
 * Names the actions of the account overview and builds those that carry typed payloads or a bare
 * signal. A reducer elsewhere matches on the type strings, so a changed string has to change for
 * both sides. The creators only make action objects: nothing happens until one is dispatched.
 */
import type { PageSkeleton } from "@quarvel/core/types";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { createAction } from "@reduxjs/toolkit";

/** What can happen to the account overview's part of the store; the home pages own its reducer. */
export const AccountOverviewActions = {
  SET_BILL_AND_PAYMENT_CARD: "SET_BILL_AND_PAYMENT_CARD",
  SET_WELCOME_CENTER_CARDS: "SET_WELCOME_CENTER_CARDS",
  DELETE_WELCOME_CENTER_CARD: "DELETE_WELCOME_CENTER_CARD",
  SET_WELCOME_CENTER_CARDS_LOADING: "SET_WELCOME_CENTER_CARDS_LOADING",
  SET_SUSPENDED_CANCELED_CARD: "SET_SUSPENDED_CANCELED_CARD",
  SET_FEED_LOADING: "SET_FEED_LOADING",
  ADD_CARD_TO_NEED_TO_UPDATE_SLIM_CARDS: "ADD_CARD_TO_NEED_TO_UPDATE_SLIM_CARDS",
  REMOVE_CARD_FROM_NEED_TO_UPDATE_SLIM_CARDS: "REMOVE_CARD_FROM_NEED_TO_UPDATE_SLIM_CARDS",
  SET_ACCOUNT_SKELETON_DATA: "SET_ACCOUNT_SKELETON_DATA",
  ADD_STORAGE_KEY_TO_SKELETON_REQUEST: "ADD_STORAGE_KEY_TO_SKELETON_REQUEST",
} as const;

/** A card to fetch again, past the server's cache if need be. */
export interface SlimCardUpdate {
  cardName: string;
  killServerCache?: boolean;
}

/**
 * The constants keep their literal types, so each creator's type is the exact string and not just
 * any text.
 */
const types = AccountOverviewActions;

/**
 * The payload may be undefined, so a reducer has to cope with no list as well as an empty one.
 */
export const setWelcomeCenterCards = createAction<CmsCard[] | undefined>(types.SET_WELCOME_CENTER_CARDS);
export const deleteWelcomeCenterCard = createAction<CmsCard>(types.DELETE_WELCOME_CENTER_CARD);
/**
 * Carries no payload, unlike setFeedLoading, which says whether loading is on or off.
 */
export const setWelcomeCenterCardsLoading = createAction(types.SET_WELCOME_CENTER_CARDS_LOADING);
export const setFeedLoading = createAction<boolean>(types.SET_FEED_LOADING);
export const addCardToNeedToUpdateSlimCards = createAction<SlimCardUpdate>(
  types.ADD_CARD_TO_NEED_TO_UPDATE_SLIM_CARDS,
);
/**
 * Takes the same record as the action that adds a card.
 */
export const removeCardFromNeedToUpdateSlimCard = createAction<SlimCardUpdate>(
  types.REMOVE_CARD_FROM_NEED_TO_UPDATE_SLIM_CARDS,
);
export const setAccountSkeletonData = createAction<PageSkeleton>(types.SET_ACCOUNT_SKELETON_DATA);
