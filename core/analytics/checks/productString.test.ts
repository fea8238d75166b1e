/*
 * Checks that product strings survive being written and read back, what a comma does to the
 * reading, and how missing fields are worded.
 */
import { expect, it } from "vitest";
import { buildErrorMessage, findMissingField, LINK_CLICK_MANDATORY_FIELDS } from "./mandatoryFields";
import {
  assignOptionalExtraData,
  createOptionalExtraDataForImpressionClick,
  parseAdobeProductString,
} from "./productString";

it("reads back the product string of a pressed card", () => {
  // Index 0 is written as slot 1, because slots count from one, while the device index 2 goes in
  // unchanged.
  const fields = createOptionalExtraDataForImpressionClick(0, "Upgrade", "See phones", 2);
  expect(assignOptionalExtraData(fields)).toEqual({
    "&&products": ";impression;;;event353=1;eVar243=~1~~~2~AEM~Upgrade~See phones~~",
    "&&events": "event353",
  });
  expect(parseAdobeProductString(fields[0]!.rptFieldVal)?.evtDetails).toEqual({
    slotOrder: "1",
    componentOrder: "2",
    contentSystem: "AEM",
    contentFriendlyName: "Upgrade",
    componentName: "See phones",
  });
});

it("loses a name with a comma in it, and finds nothing in other texts", () => {
  // The piece with the comma is removed before positions are counted, so all after it move up by
  // one: "Card" lands on contentFriendlyName, the empty piece on componentName, and "sku9" on
  // contentProductGroup.
  const parsed = parseAdobeProductString("eVar243=v1~3~seg~~1~AEM~Two, in one~Card~~sku9");
  expect(parsed).toEqual({
    evtDetails: { slotOrder: "3", componentOrder: "1", contentSystem: "AEM", contentFriendlyName: "Card" },
    optionalData: { variationId: "v1", segmentId: "seg", contentProductGroup: "sku9" },
  });
  // Without the eVar243 mark there is no record at all, rather than an empty one.
  expect(parseAdobeProductString(";impression;;;event352=1")).toBeUndefined();
});

// The first case has one field empty and one absent, and both are named alike.
it.each([
  {
    details: { linkName: "Pay", linkPosition: "" },
    message: "Parameters linkPosition, linkDestinationUrl are missing or empty!",
  },
  {
    details: { linkName: "Pay", linkDestinationUrl: "/x" },
    message: "Parameter linkPosition is missing or empty!",
  },
])("says: $message", ({ details, message }) => {
  expect(buildErrorMessage(findMissingField(details, LINK_CLICK_MANDATORY_FIELDS))).toBe(message);
});
