/*
 * Builds the loaders' test ids in one place, so that components and tests can share them.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const loaderModalTestId = getGeneratedTestID("animation_modal", "Loader");
export const loaderAnimationTestId = getGeneratedTestID("animation", "Loader");
export const fullPageLoaderTestId = getGeneratedTestID("fullPageLoader");
