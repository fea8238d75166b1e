/*
 * Gathers the test IDs of the graph parts in constants, each built by `getGeneratedTestID` from a
 * component name and a part name.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const lineGraphTestIds = { container: getGeneratedTestID("lineGraph", "Container") };
export const barGraphTestIds = { container: getGeneratedTestID("barGraph", "Container") };

export const floatingAxisTestIds = {
  container: getGeneratedTestID("floatingAxis", "Container"),
  // The index tells one axis's labels apart: index 0 asks for the part `Label0`.
  label: (index: number) => getGeneratedTestID("floatingAxis", `Label${index}`),
};

export const referenceLabelTestIds = { container: getGeneratedTestID("referenceLine", "Container") };

export const InfoViewTestIds = {
  container: getGeneratedTestID("infoView", "Container"),
  text: getGeneratedTestID("infoView", "InfoText"),
};

export const linePointerTestIds = { pointer: getGeneratedTestID("linePointerView", "Pointer") };
