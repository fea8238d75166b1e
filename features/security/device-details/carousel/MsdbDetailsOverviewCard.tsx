import { usePageSubject, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";
import { Band } from "../band/Band";
import type { DetailsOverviewData } from "../cardData";
import { carouselService } from "./carouselService";
import { MsdbDetailsOverviewCarousel } from "./MsdbDetailsOverviewCarousel";

/** The band with the customer's phones. The cards below tell of the one that rests in its middle. */
export default function MsdbDetailsOverviewCard({ title, devices = [] }: DetailsOverviewData) {
  const { lineNumber } = usePageSubject();
  const updatePage = useUpdateSkeletonState();
  const hasDevices = devices.length > 0;
  useEffect(() => {
    const show = (focusId: string) => updatePage({ lineNumber: focusId });
    carouselService.register(show);
    // The carousel may have named its first phone before.
    if (hasDevices) show(carouselService.getCurrentFocusId());
    return () => carouselService.unregister(show);
  }, [updatePage, hasDevices]);
  return (
    <Band title={title}>
      <MsdbDetailsOverviewCarousel devices={devices} lineNumber={lineNumber} />
    </Band>
  );
}
