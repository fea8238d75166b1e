/**
 * Fills a variant's SKU and UPC into a model's specifications, and tells whether a device takes an
 * eSIM. The section to fill is the first whose opening entry holds a placeholder; the others are
 * returned as the same objects.
 */
export interface SpecificationSection {
  title?: string;
  accordionData?: { key: string; value: string | number }[];
}

const PLACEHOLDERS = ["id:putUpcHere", "id:putBillCodeHere"];
const ESIM = { LABEL: "esim" };

/** The specifications are the model's; the codes that it leaves open are those of one variant. */
export function getUpdatedDeviceSpecification<Section extends SpecificationSection>(
  specifications: Section[],
  sku: string,
  upc: string,
): Section[] {
  const identifiers = specifications.find(({ accordionData }) =>
    PLACEHOLDERS.includes(String(accordionData?.[0]?.value)),
  );
  if (!identifiers?.accordionData) return specifications;

  // Copies the entries, since the loop below writes to them and the caller's list must not change.
  const entries = identifiers.accordionData.map((entry) => ({ ...entry }));
  for (const [key, code] of Object.entries({ UPC: upc, SKU: sku })) {
    const entry = entries.find((each) => each.key === key);
    const parts = String(entry?.value).split(":");
    // A value is filled if it has exactly one colon: "id:putUpcHere" with "400" becomes "id:400",
    // while "a:b:c" or 67 stays.
    if (entry && parts.length === 2) entry.value = `${parts[0]}:${code}`;
  }
  return specifications.map((section) =>
    section === identifiers ? { ...section, accordionData: entries } : section,
  );
}

export const isCompatibleSimIncludeESim = ({
  compatibleSimTypes,
}: {
  compatibleSimTypes?: string[];
}): boolean => compatibleSimTypes?.some((type) => type.toLowerCase() === ESIM.LABEL) ?? false;
