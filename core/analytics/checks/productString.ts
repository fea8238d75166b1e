import type { EventRecord, ReportField } from "../types";
import { AdobeReportingEvents, EVENTS, PRODUCTS } from "../vocabulary/fields";

const MARK = "eVar243";

/** The positions between the "~" of a product string, and which of them describe the event itself. */
const POSITIONS = [
  { name: "variationId" },
  { name: "slotOrder", isDetail: true },
  { name: "segmentId" },
  { name: "inventorySpaceId" },
  { name: "componentOrder", isDetail: true },
  { name: "contentSystem", isDetail: true },
  { name: "contentFriendlyName", isDetail: true },
  { name: "componentName", isDetail: true },
  { name: "contentProductGroup" },
  { name: "contentSku" },
  { name: "accountInFocus", isDetail: true },
  { name: "contentId" },
];

/** Reads an impression out of the reporting vendor's products syntax; nothing when the text holds none. */
export function parseAdobeProductString(products: string): EventRecord | undefined {
  if (!products.includes(MARK)) return undefined;
  const values = products
    .slice(products.lastIndexOf(MARK) + MARK.length + 1)
    .split("~")
    .filter((piece) => !piece.includes(","));

  const record: EventRecord = { evtDetails: {}, optionalData: {} };
  POSITIONS.forEach(({ name, isDetail }, at) => {
    if (values[at]) record[isDetail ? "evtDetails" : "optionalData"][name] = values[at];
  });
  return record;
}

/** The report fields of a pressed card, written so that they can be read back. */
export function createOptionalExtraDataForImpressionClick(
  index: number | undefined,
  friendlyName: string,
  linkName: string,
  deviceIndex?: number,
): Required<ReportField>[] {
  const event = AdobeReportingEvents.LINK_CLICK;
  const positions = `~${(index ?? 0) + 1}~~~${deviceIndex ?? 0}~AEM~${friendlyName}~${linkName}~~`;
  return [
    { rptFieldNam: PRODUCTS, rptFieldVal: `;impression;;;${event}=1;${MARK}=${positions}` },
    { rptFieldNam: EVENTS, rptFieldVal: event },
  ];
}

export function assignOptionalExtraData(fields?: ReportField[]): Record<string, string> {
  const filled = (fields ?? []).filter((field) => field?.rptFieldNam && field.rptFieldVal);
  return Object.fromEntries(filled.map(({ rptFieldNam, rptFieldVal }) => [rptFieldNam, rptFieldVal]));
}
