/*
 * Checks the fields of a billing contact against the patterns a web page sent, stopping at the
 * first that fails. A field without a pattern passes, and so does one whose pattern is no valid
 * expression.
 */
import { logger } from "@quarvel/core/logger";
import type { ApplePayContact } from "@quarvel/platform/apple-pay";

/** What a web page demands of a name or an address, by the field. */
export type FieldPatterns = Record<string, { regExValidation?: string } | undefined>;

export function validateBillingContact(
  contact: ApplePayContact | undefined,
  patterns?: FieldPatterns,
): boolean {
  // A missing contact spreads to no entries, and every yields true for an empty list.
  return Object.entries({ ...contact?.name, ...contact?.postalAddress }).every(([key, given]) => {
    const value = given ?? "";
    const pattern = patterns?.[key]?.regExValidation;
    const expression = pattern && compiled(key, pattern);
    // The first match must be the entire value: \d{5} finds 78704 in 78704-1234 and so fails.
    if (!expression || expression.exec(value)?.[0] === value) return true;
    // Gives the key and the pattern but leaves out the value, which is the customer's own data.
    logger.info(`Value for key "${key}" doesn't match pattern "${pattern}"`);
    return false;
  });
}

function compiled(key: string, pattern: string): RegExp | undefined {
  try {
    return new RegExp(pattern);
  } catch {
    logger.error(`Invalid regular expression for ${key}: ${pattern}; ignoring`);
    return undefined;
  }
}
