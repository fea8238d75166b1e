import type { PressableProps } from "react-native";

/** Phones have no space bar to listen to. */
export const pressedBySpace = (_onPress: PressableProps["onPress"]): object => ({});

/** How a button says that what it stands for is chosen. */
export const chosenState = (isChosen: boolean | undefined): object => ({ "aria-selected": isChosen });
