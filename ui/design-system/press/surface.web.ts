import type { KeyboardEvent } from "react";
import type { GestureResponderEvent, PressableProps } from "react-native";

/** Customers expect the space bar to flip a switch; the framework lets it press buttons only. */
export const pressedBySpace = (onPress: PressableProps["onPress"]): object => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== " " || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) onPress?.(event as unknown as GestureResponderEvent);
  },
});

/** How a button says that what it stands for is chosen. */
export const chosenState = (isChosen: boolean | undefined): object => ({ "aria-pressed": isChosen });
