/*
 * Names the test IDs of the video pieces under one common prefix.
 */
import { setTestID } from "@quarvel/core/utils/pure";

export const buyflowVideoTestId = setTestID("buyflow", "video", "video");
export const buyflowVideoSkeletonTestId = setTestID("buyflow", "video", "skeleton");
export const buyflowVideoLottieTestId = setTestID("buyflow", "video", "lottie");
