import type { ComponentType } from "react";

type CardIconComponent = ComponentType<{ testID?: string }>;

/** The built-in icons of cards that name no picture, by card name. */
export const cardNameToIcon = new Map<string, CardIconComponent>();

/** The feature that draws a card brings its icon too. */
export function registerCardIcon(cardName: string, icon: CardIconComponent): void {
  cardNameToIcon.set(cardName, icon);
}
