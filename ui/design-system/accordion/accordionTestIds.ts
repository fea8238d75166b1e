/*
 * Names the accordion's parts for tests; accordions on one page share these ids.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

const idOf = (part: string) => getGeneratedTestID("accordion", part);

export const accordionTestIds = {
  container: idOf("container"),
  contentContainer: idOf("contentContainer"),
  headerText: idOf("headerText"),
  headerSubText: idOf("headerSubText"),
};
