/*
 * Holds the building blocks that step definitions share: destinations, options, a language field
 * and click or page reports. A destination pairs a screen with the key of the step to show on it,
 * and the same key forms the reported address. Options made by answer() report their click by
 * field name, and reported() then gives whole steps their page data.
 */
import {
  type CaseAccount,
  type Destination,
  type FormField,
  CaseCreationStackScreenName as Screen,
  type Step,
  type StepAnalytics,
  type StepOption,
} from "@quarvel/features/support/case-names";
import { speaking } from "../../../frame/language";
import type { Call } from "../../../frame/routes";
import type { Account } from "../../customers";
import { CARE_NUMBERS } from "../moreHelp";

export const toOptions = (paramsKey: string): Destination => ({ screen: Screen.STEP_OPTIONS, paramsKey });
/**
 * Same screen as toOptions. The flag sets apart steps that have to be built for the chosen
 * account.
 */
export const toDynamic = (paramsKey: string): Destination => ({ ...toOptions(paramsKey), isDynamic: true });
export const toForm = (paramsKey: string): Destination => ({ screen: Screen.STEP_FORM_ENTRY, paramsKey });
export const toDecoratedForm = (paramsKey: string): Destination => ({
  screen: Screen.STEP_FORM_ENTRY_DECORATIVE,
  paramsKey,
});
export const toDisclaimer = (paramsKey: string): Destination => ({
  screen: Screen.STEP_DISCLAIMER,
  paramsKey,
});
export const TO_SUMMARY: Destination = { screen: Screen.CASE_SUMMARY, paramsKey: "summary" };

export const CONTACT_NUMBERS = {
  contactNumberWireless: CARE_NUMBERS.wireless,
  contactNumberInternet: CARE_NUMBERS.internet,
};

/**
 * "paymentMethod" ends up as "paymentmethod"; without a key the path stops at its last slash.
 */
const urlOf = (key = "") => `/myquarvelapp/virtual/createcase/${key.toLowerCase()}`;

export const clickTo = (key: string | undefined, linkName: string) => ({
  data: { linkName, linkPosition: "Body", linkDestinationUrl: urlOf(key) },
});

export const analyticsOf = (key: string): StepAnalytics => ({
  pageLoad: {
    data: {
      friendlyPageName: `Create Case ${key}`,
      locationUrl: urlOf(key),
      pageFunction: "Support",
      lineOfBusiness: "General",
      flowCode: "NA",
    },
  },
  linkClick: clickTo(key, "Edit"),
});

/**
 * A step's own analytics win, one entry at a time: a step that sets only linkClick keeps the
 * default pageLoad.
 */
export const reported = (steps: Record<string, Step>): Record<string, Step> =>
  Object.fromEntries(
    Object.entries(steps).map(([key, step]) => [
      key,
      { ...step, analytics: { ...analyticsOf(key), ...step.analytics } },
    ]),
  );

/** An answer to the field `id`. Its click is reported by that name: values may be a customer's numbers. */
export const answer = (
  id: string,
  value: string,
  title: string,
  destination: Destination,
  more?: StepOption,
): StepOption => ({
  id,
  [id]: value,
  title,
  destination,
  analytics: { linkClick: clickTo(destination.paramsKey, id) },
  ...more,
});

export const caseAccount = ({ ban, internet }: Account): CaseAccount => ({
  ban,
  type: internet ? "BROADBAND" : "WIRELESS",
});

/**
 * The language of the call is listed first, so a Spanish call gets Español before English.
 */
export function languageField(call: Call): FormField {
  const languages = [
    { id: "en", title: "English" },
    { id: "es", title: "Español" },
  ];
  return {
    id: "language",
    label: speaking(call)("Language for replies", "Idioma de respuesta"),
    languageOptions: call.language === "es" ? languages.toReversed() : languages,
  };
}
