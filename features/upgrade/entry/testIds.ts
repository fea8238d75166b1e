/*
 * Builds the test ids of the device choice under one prefix, the fixed ones by name and those of
 * rows by index.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

const PREFIX = "ChooseCurrentDevice";

export const chooseCurrentDeviceIds = createIdsMap(
  ["iconicAllOnTitle", "iconicAllOnSubTitle", "addNewLineButton", "flatlist"],
  PREFIX,
);

export const rowTestId = (index: number, knowsLock: boolean) =>
  getGeneratedTestID(knowsLock ? "itemWalSupport" : "item", PREFIX, String(index));
