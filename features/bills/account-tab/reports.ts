/*
 * Sends the analytics of the bill pages: the load of the account tab and of the details page, and
 * a press on a service. Both page loads share the fields that pageOf looks up by page name. The
 * account tab adds impression fields built from the list of services, whose order sets the
 * reported positions.
 */
import {
  AnalyticsManager,
  analyticsHandler,
  FlowCodeValues,
  FriendlyName,
  LineOfBusinessValues,
  LinkPosition,
  PageFunctionCategoryName,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { cardImpression } from "@quarvel/features/bills/links";
import type { BillService } from "@quarvel/features/bills/model";

const pageOf = (page: PageName) => ({
  friendlyPageName: FriendlyName[page],
  locationUrl: PageUrl[page],
  pageFunction: PageFunctionCategoryName.SERVICE,
  flowCode: FlowCodeValues.CASPERY,
  lineOfBusiness: LineOfBusinessValues.WIRELESS,
});

/** Two fields for each service; each products field repeats the services before it. */
export function impressionFieldsOf(services: BillService[]) {
  const segments = services.map(
    ({ serviceName }, index) =>
      `;impression;;;event352=1;eVar243=~1~~~${index + 1}~FOLGRANE~${serviceName}~MY PAYMENTS~~,`,
  );
  // For services A and B this gives four fields: products with A, events, products with A and B,
  // events. The last products field is thus the complete one.
  return segments.flatMap((_, index) => [
    { rptFieldNam: "&&products", rptFieldVal: segments.slice(0, index + 1).join("") },
    { rptFieldNam: "&&events", rptFieldVal: "event352" },
  ]);
}

export function reportAccountTab(services: BillService[]): void {
  const page = pageOf(PageName.ACCOUNT);
  const fields = impressionFieldsOf(services);
  analyticsHandler.pageLoad(fields, page.friendlyPageName, page.locationUrl);
  // A repeated name keeps its last value, so the four fields of two services shrink to one
  // products entry, which holds both services, and one events entry. This relies on the complete
  // field coming last.
  const optionalData = Object.fromEntries(
    fields.map(({ rptFieldNam, rptFieldVal }) => [rptFieldNam, rptFieldVal]),
  );
  // The older handler has just reported the same address, without the page's own fields.
  AnalyticsManager.sendRNPageLoad({ ...page, optionalData }, false);
}

export const reportBillDetails = (): void =>
  AnalyticsManager.sendRNPageLoad(pageOf(PageName.BILLING_DETAILS_PAGE));

/**
 * Positions count from 1. The lookup compares by reference, so a copy of a service isn't found and
 * would be reported at position 0.
 */
export const reportServicePress = (
  services: BillService[],
  service: BillService,
  destination: PageName,
): void =>
  AnalyticsManager.sendRNImpressionClick({
    ...cardImpression(service.serviceName, services.indexOf(service) + 1),
    linkName: service.serviceName,
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: PageUrl[destination],
  });
