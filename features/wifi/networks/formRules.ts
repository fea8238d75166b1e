/*
 * Turns labels and taken names into ordered rules for a Wi-Fi name and its password. problemOf
 * stops at the first rule that fails, so the order within a list decides which message the form
 * shows.
 */
import type { ManageWifiLabels } from "./labels";

export interface Rule {
  holds: (value: string) => boolean;
  message: string;
}

/**
 * ASCII only, with neither blank nor apostrophe. The plus makes an empty value fail too, so the
 * required rule has to come first to be the one named.
 */
const ALLOWED = /^[A-Za-z0-9!@#$%&*+`()_\-{}[\]/\\":;=?<>.,~^]+$/;
const SPECIAL_CHARACTERS = "Allowed special characters are '!@#$%&+*()_-[]{}/\\\";:=?<>.,~^.'";

const isAllowed = (value: string) => ALLOWED.test(value);
const hasLength = (least: number) => (value: string) => value.length >= least && value.length <= 32;

/** A name that another network of the home has. */
export interface TakenNames {
  names: string[];
  message: string;
}

export function customFormRules(labels: ManageWifiLabels, taken?: TakenNames) {
  const required: Rule = { holds: (value) => value !== "", message: labels.emptyString || "Required" };
  const characters = labels.specialCharacterValidation ?? SPECIAL_CHARACTERS;
  // Returned without the required rule as well, since the form lists these as hints. An empty
  // label is kept by ??, and a broken rule then gives "", which still blocks saving.
  const passwordHints: Rule[] = [
    { holds: hasLength(8), message: labels.passwordCharacterRange ?? "Must be 8-32 characters." },
    { holds: (value) => !/\s/.test(value), message: labels.spacesValidation ?? "No spaces allowed." },
    { holds: isAllowed, message: characters },
  ];
  const nameRules: Rule[] = [
    required,
    { holds: hasLength(1), message: labels.userNameCharacterRange || "1-32 chars" },
    { holds: isAllowed, message: characters || "Invalid characters" },
    { holds: (value) => !taken?.names.includes(value), message: taken?.message ?? "" },
  ];
  return { nameRules, passwordRules: [required, ...passwordHints], passwordHints };
}

/** The message of the first rule that is broken. It may be empty; nothing means that all is well. */
export const problemOf = (value: string, rules: Rule[]) => rules.find(({ holds }) => !holds(value))?.message;
