/*
 * Builds the Redux Toolkit slice for one open page: its loading flags, its two impression lists
 * and whatever values the screen adds.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

// biome-ignore lint/suspicious/noExplicitAny: screens and cards share values of their own
export type PageState = Record<string, any>;

/**
 * Keeps the first of each name, in order: [a, b] with [b, c] gives [a, b, c].
 */
const namesWith = (names: string[], added: string[]) => [...new Set([...names, ...added])];

/** What the cards of one open page share. */
export function createPageSlice(name: string, pageName: string, initialState: PageState = {}) {
  // Values passed in are spread last and so replace the defaults of the same name.
  const slice = createSlice({
    name,
    initialState: {
      loadingCards: {},
      impressionSentItems: [],
      impressionNotSentItems: [],
      ...initialState,
    } as PageState,
    reducers: {
      /** Lays the given values over the state. */
      updatePageState: (state, { payload }: PayloadAction<PageState>) => ({ ...state, ...payload }),
      setCardLoading(state, { payload }: PayloadAction<{ cardId: string; isLoading: boolean }>) {
        state.loadingCards[payload.cardId] = payload.isLoading;
      },
      // A sent name leaves the unsent list, so that no name stands in both.
      setImpressionSentItems(state, { payload }: PayloadAction<string[]>) {
        state.impressionSentItems = namesWith(state.impressionSentItems, payload);
        state.impressionNotSentItems = state.impressionNotSentItems.filter(
          (cardName: string) => !payload.includes(cardName),
        );
      },
      setImpressionNotSentItems(state, { payload }: PayloadAction<string[]>) {
        // Names already sent are dropped, so a late report cannot make them unsent again.
        const open = payload.filter((cardName) => !state.impressionSentItems.includes(cardName));
        state.impressionNotSentItems = namesWith(state.impressionNotSentItems, open);
      },
    },
  });
  // The slice's name can differ from pageName, by which the registry finds a state left behind.
  return { ...slice, pageName };
}

export type PageSlice = ReturnType<typeof createPageSlice>;
