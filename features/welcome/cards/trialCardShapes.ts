/** Heights are the least: large text makes a card higher. */
export interface TrialCardShape {
  height: number;
  background: { light: string; dark: string };
}

export const JOIN_CARD: TrialCardShape = {
  height: 190,
  background: { light: "try_card@2x.png", dark: "try_card_dark@2x.png" },
};

export const ENROLLED_CARD: TrialCardShape = {
  height: 126,
  background: { light: "try_card_small@2x.png", dark: "try_card_small_dark@2x.png" },
};

/** Both cards, at the largest text size. */
export const BIG_CARD: TrialCardShape = {
  height: 484,
  background: { light: "try_card_200@2x.png", dark: "try_card_200_dark@2x.png" },
};
