import { defineShare } from "../../frame/world";

/** The layout of the card brings this address along; the app does not know it. */
export const DATA_PACKS_PATH = "/msapi/myquarvel-native-experience/v1/data-packs";

export const dataPacks = [
  { gb: 5, price: 10 },
  { gb: 15, price: 25 },
];

export const addedPack = defineShare((): { gb?: number } => ({}));
