/** The terms of a price. Some pages' prices have them flat, others in a record of their own. */
export interface PriceTerms {
  commitmentTerm?: string;
  commitmentTermId?: string;
  /** Months. */
  contractLength?: number | string;
  contractType?: string;
  termLength?: number | string;
  legalDetails?: { commitmentTerm?: string; commitmentTermId?: string };
}

interface Contract {
  commitmentTerm?: string;
  commitmentTermId?: string;
  /** Months; 0 for what is paid at once. */
  contractLength?: number;
  contractType?: string;
}

/** What an order tells of the chosen price. */
export function contractOf(price: PriceTerms = {}): Contract {
  const { commitmentTerm, commitmentTermId, contractType, legalDetails } = price;
  const months = price.termLength ?? price.contractLength;
  return {
    commitmentTerm: legalDetails?.commitmentTerm ?? commitmentTerm,
    commitmentTermId: legalDetails?.commitmentTermId ?? commitmentTermId,
    contractLength: months === undefined ? undefined : Number(months) || 0,
    contractType,
  };
}
