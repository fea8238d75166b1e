/*
 * The accordion's test ids: a fixed one for the container, a generated one for each button name.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const AccordionTestIds = {
  ...createIdsMap(["container"], "Accordion"),
  getAccordionButtonTestId: (name: string) => getGeneratedTestID(name, "AccordionButton"),
};
