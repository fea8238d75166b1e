/*
 * Joins pictograms and map markers in one table, where a marker wins over a pictogram of the same
 * name, and gives three numerals a shorter second name.
 */
import { registryEntries as markers } from "@quarvel/ui/icons/markers";
import { registryEntries as pictograms } from "@quarvel/ui/icons/pictograms";
import { iconTable } from "@quarvel/ui/icons/picture";

/** The older theme's pictograms and map markers by name. */
export const MyQuarvelPictograms = iconTable({
  ...pictograms,
  ...markers,
  One: pictograms.AlphanumericOne,
  Three: pictograms.AlphanumericThree,
  Two: pictograms.AlphanumericTwo,
});

export type ThemePictogramName = keyof typeof MyQuarvelPictograms;
