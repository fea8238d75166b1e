import { WBBLegalTypes } from "@quarvel/features/wbb/names";
import { describe, expect, it } from "vitest";
import { linesOf } from "./delivery/addressLines";
import { acceptedOf, agreementsFor, areTermsAccepted, beginsWithAutopay } from "./legal/acceptance";
import { clearHtmlTags, getTextWrapLink } from "./legal/legalText";

const { COMSUMER_SERVICE, AUTOPAY } = WBBLegalTypes;
const agreement = (type: WBBLegalTypes) => ({ type, title: "", html: "" });

describe("terms", () => {
  it.each([
    { when: "none of two is", agreements: [COMSUMER_SERVICE, AUTOPAY], accepted: {}, areAccepted: false },
    {
      when: "one of two is",
      agreements: [COMSUMER_SERVICE, AUTOPAY],
      accepted: { CSA: true },
      areAccepted: false,
    },
    {
      when: "both are",
      agreements: [COMSUMER_SERVICE, AUTOPAY],
      accepted: { CSA: true, AP: true },
      areAccepted: true,
    },
    { when: "they did not load", agreements: undefined, accepted: {}, areAccepted: false },
    { when: "the list came empty", agreements: [], accepted: {}, areAccepted: false },
  ])("count as accepted: $areAccepted, when $when", ({ agreements, accepted, areAccepted }) => {
    expect(areTermsAccepted(accepted, agreements?.map(agreement))).toBe(areAccepted);
  });

  it.each([
    { when: "its own are among them", agreements: [COMSUMER_SERVICE, AUTOPAY], isOn: true },
    { when: "only others are", agreements: [COMSUMER_SERVICE], isOn: false },
  ])("have autopay begin ticked: $isOn, when $when", ({ agreements, isOn }) => {
    expect(beginsWithAutopay(agreements.map(agreement))).toBe(isOn);
  });

  it("stay accepted only under the text that was agreed to", () => {
    const today = [agreement(COMSUMER_SERVICE), { ...agreement(AUTOPAY), html: "New terms" }];
    expect(acceptedOf({ CSA: "", AP: "" }, today)).toEqual({ CSA: true, AP: false });
  });

  it("of autopay are for those alone who choose it", () => {
    const all = [COMSUMER_SERVICE, AUTOPAY].map(agreement);
    expect(agreementsFor(all, false)).toEqual([agreement(COMSUMER_SERVICE)]);
    expect(agreementsFor(all, true)).toEqual(all);
  });

  it.each([
    {
      title: "I accept the <u>Service Agreement</u>.",
      link: "service agreement",
      split: ["I accept the ", "service agreement", "."],
    },
    {
      title: "AutoPay terms apply",
      link: "autopay terms",
      split: [undefined, "AutoPay terms apply", undefined],
    },
    { title: "All <b>terms</b>", link: "none of these", split: [undefined, "All terms", undefined] },
  ])("find their link in $title", ({ title, link, split }) => {
    const { titlePrefix, linkText, titleSuffix } = getTextWrapLink(title, link);
    expect([titlePrefix, linkText, titleSuffix]).toEqual(split);
  });

  it("lose their markup, also what was never closed", () => {
    expect(clearHtmlTags("<b>Service</b> terms<br\n/>apply < b")).toBe("Service termsapply ");
  });
});

it.each([
  {
    from: "the post's lines",
    address: {
      cassAddressLines: ["12 OAK ST APT 4", "DALLAS TX 75201"],
      city: "DALLAS",
      postCode: "75201",
      postalCode: "75201-3344",
    },
    lines: ["12 OAK ST, APT 4", "DALLAS, TX 75201-3344"],
  },
  {
    from: "its parts",
    address: { cassAddressLines: [], street1: "12 Oak Street", city: "Dallas", stateOrProvince: "TX" },
    lines: ["12 Oak Street", "Dallas, TX"],
  },
])("an address is written from $from", ({ address, lines }) => {
  expect(linesOf(address)).toEqual(lines);
});
