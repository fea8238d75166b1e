/*
 * Checks the dashboard's pure rules with tables of cases: a button's labels, the kind of offer,
 * the warning and a card's fields. No component is drawn and no store is needed.
 */
import type { MobileSecurityDeviceStatus as Status } from "@quarvel/features/security/names";
import { expect, it } from "vitest";
import {
  getCtaLabels,
  getRedesignedCtaType,
  getSubtitle,
  getWarningText,
} from "./device-protection/ctaRules";
import { getOrganizedContentFields } from "./phones/contentFields";

/**
 * A key is a status, sometimes followed by a variant such as UNLIMITED or 2, and then the label's
 * name. Several variants of one label stand here so that the cases show which wins.
 */
const labels = {
  BASIC_ACTIVE_ctaBtnText: "Learn more",
  PLUS_ACTIVE_UNLIMITED_ctaBtnText: "Open, it's included",
  PLUS_ACTIVE_ctaBtnText: "Open",
  PLUS_ACTIVE_nonPrimaryCtaDescriptionText: "Ask the account's owner",
  PLUS_ACTIVE_primaryCtaDescription: "Yours",
  PLUS_ACTIVE_2_ctaBtnText: "Open the app",
  PLUS_NOT_ACTIVE_ctaBtnHref: "/activate",
};

// BASIC_ACTIVE has no UNLIMITED label, so it keeps its plain one. PLUS_ACTIVE without unlimited
// takes the text with 2 over the plain one.
it.each([
  { status: "BASIC_ACTIVE", isUnlimited: true, cta: { ctaBtnText: "Learn more" } },
  { status: "PLUS_ACTIVE", isUnlimited: true, cta: { ctaBtnText: "Open, it's included" } },
  {
    status: "PLUS_ACTIVE",
    isUnlimited: false,
    cta: {
      ctaBtnText: "Open the app",
      nonPrimaryCtaDescriptionText: "Ask the account's owner",
      primaryCtaDescription: "Yours",
    },
  },
  { status: "PLUS_NOT_ACTIVE", isUnlimited: false, cta: { ctaBtnHref: "/activate" } },
] as const)("$status, unlimited: $isUnlimited, has its own words", ({ status, isUnlimited, cta }) => {
  // toEqual passes over keys whose value is undefined, so a label may be absent or undefined.
  expect(getCtaLabels(labels, status, isUnlimited)).toEqual(cta);
});

it.each([
  { status: "BASIC_ACTIVE", forFirst: "button", forOthers: "button" },
  { status: "PLUS_ACTIVE", forFirst: "buttonWithIcon", forOthers: "emptyCta" },
  { status: "PLUS_NOT_ACTIVE", forFirst: "inactivePrimary", forOthers: "inactiveOther" },
  { status: "GOLD_ACTIVE", forFirst: "noAdvancedFeatures", forOthers: "noAdvancedFeatures" },
  { status: undefined, forFirst: "noAdvancedFeatures", forOthers: "noAdvancedFeatures" },
])("a phone that is $status offers its first user $forFirst, others $forOthers", (offer) => {
  // The cast lets in GOLD_ACTIVE, which the type does not know, to test the fallback for a strange
  // status.
  const status = offer.status as Status | undefined;
  expect(getRedesignedCtaType(true, status)).toBe(offer.forFirst);
  expect(getRedesignedCtaType(false, status)).toBe(offer.forOthers);
  expect(getSubtitle({ advancedUnlOtherUserSubtitle: "Included" }, false, status, true)).toBe(
    status?.startsWith("PLUS") ? "Included" : undefined,
  );
});

// What counts is the phones left unprotected: 3 - 2 = 1 gives the single text, 3 - 0 = 3 the one
// with a number. An only phone has its own words, and an unknown count gives no warning.
it.each([
  { active: 0, total: 1, warning: "Your phone" },
  { active: 2, total: 3, warning: "One phone" },
  { active: 0, total: 3, warning: "3 phones" },
  { active: 3, total: 3, warning: undefined },
  { active: undefined, total: 3, warning: undefined },
  { active: 0, total: 0, warning: undefined },
])("with $active of $total phones protected it warns of: $warning", ({ active, total, warning }) => {
  const words = {
    warningMultilineMsText: "[count] phones",
    warningSingleMsMultilineText: "One phone",
    warningSingleMsText: "Your phone",
  };
  expect(getWarningText(words, active, total)).toBe(warning);
});

// The third case, a nickname without a device name, must stay empty: PhoneCard's fallback depends
// on it.
it.each([
  { given: ["Theo", "5550100143", "Lumo 10"], shown: ["Theo", "(555) 010-0143", "Lumo 10"] },
  { given: ["", "5550100143", ""], shown: ["", "(555) 010-0143"] },
  { given: ["Theo", "5550100143", ""], shown: [] },
  { given: ["", "", "Lumo 10"], shown: [] },
])("of $given a phone's card shows $shown", ({ given, shown }) => {
  expect(getOrganizedContentFields(...given).map(({ displayValue }) => displayValue)).toEqual(shown);
});
