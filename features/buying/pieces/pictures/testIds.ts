import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const deviceImagesTestIds = {
  list: "deviceImagesCarouselList",
  image: getGeneratedTestID("deviceImagesCarouselImage", "DeviceImagesCarouselItem"),
  indicators: "deviceImagesScrollIndicatorContainer",
  indicator: "deviceImagesScrollIndicator",
};

/** The phone that stands for a product without pictures. */
export const placeholderImageTestId = getGeneratedTestID(
  "placeholderImageTestId",
  "NativeUpgradeSpecificationCard",
);
