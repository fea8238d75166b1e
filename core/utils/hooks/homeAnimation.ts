import { Live } from "@quarvel/core/config";

/** The steps in which the home page and its bars come into view. */
export const HomeAnimationState = {
  Enabled: "Enabled",
  Disabled: "Disabled",
  Completed: "Completed",
  ShowSearchBar: "ShowSearchBar",
  ShowBottomBar: "ShowBottomBar",
} as const;
export type HomeAnimationState = (typeof HomeAnimationState)[keyof typeof HomeAnimationState];

const state = new Live<HomeAnimationState>(HomeAnimationState.Disabled);

export const setHomeAnimationState = (next: HomeAnimationState): void => {
  state.value = next;
};
export const useHomeAnimationState = state.useValue;
