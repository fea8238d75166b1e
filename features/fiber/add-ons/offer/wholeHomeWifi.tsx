/*
 * Ties two extras to their details pages, each in a classic and a newer version. The four cards
 * differ only in the offer component, the screen they open and, in the newer design, the fallback
 * icon.
 */
import {
  FiberExtenderDetailsNavigationPageName,
  FiberLumaroProDetailsNavigationPageName,
} from "@quarvel/features/fiber/names";
import { type FiberDetailsScreen, openDetails } from "../openDetails";
import type { FiberAddonRecord } from "../records";
import { AddonOffer } from "./AddonOffer";
import { AddonOfferFs } from "./AddonOfferFs";

const { FIBER_LUMARO_PRO_DETAILS } = FiberLumaroProDetailsNavigationPageName;
const { FIBER_EXTENDER_DETAILS } = FiberExtenderDetailsNavigationPageName;

/**
 * Called while rendering, it only binds screen and record; the function it returns does the
 * opening on a press. Without a `descriptionCta` that function does nothing, and the offers then
 * draw no link to press anyway.
 */
const opening =
  (screen: FiberDetailsScreen, { descriptionCta }: FiberAddonRecord) =>
  () =>
    descriptionCta && openDetails(screen, descriptionCta);

export const FiberAddonsLumaroProCard = (record: FiberAddonRecord) => (
  <AddonOffer record={record} onDetailsPress={opening(FIBER_LUMARO_PRO_DETAILS, record)} />
);

export const FiberAddonsLumaroProCardFs = (record: FiberAddonRecord) => (
  <AddonOfferFs
    record={record}
    iconName="Wifi96"
    onDetailsPress={opening(FIBER_LUMARO_PRO_DETAILS, record)}
  />
);

export const FiberAddonsExtendersCard = (record: FiberAddonRecord) => (
  <AddonOffer record={record} onDetailsPress={opening(FIBER_EXTENDER_DETAILS, record)} />
);

export const FiberAddonsExtendersCardFs = (record: FiberAddonRecord) => (
  <AddonOfferFs
    record={record}
    iconName="Extender"
    onDetailsPress={opening(FIBER_EXTENDER_DETAILS, record)}
  />
);
