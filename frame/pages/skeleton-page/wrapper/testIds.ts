/*
 * Builds test ids through one generator; card wrappers are told apart by index, 0 by default.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const getCardWrapperTestId = (index = 0) =>
  getGeneratedTestID("cardContainer", "CardWrapper", String(index));

export const HomeEmbraceBgMainViewTestId = getGeneratedTestID("HomeEmbraceBg", "MainView");
