/*
 * Builds the test IDs of the coverage map's parts through one helper, so that each name is passed
 * on with the same "NetworkMap" group.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

const idOf = (name: string) => getGeneratedTestID(name, "NetworkMap");

export const networkMapLoaderAnimationTestId = idOf("LoaderAnimation");
export const refreshButtonTestId = idOf("RefreshButton");
export const searchLocationCloseButtonTestId = idOf("SearchLocationCloseButton");
export const statusCardContainerTestId = idOf("StatusCardContainer");
export const networkMapModalContainerTestId = idOf("ModalContainer");
export const networkMapModalRecommendationButton = idOf("RecommendationButton");
