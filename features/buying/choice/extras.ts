/** Protection and accessories belong to the phone that they were chosen for. */
export interface ForPhone {
  /** Its product key. Without one they are for whatever phone is bought. */
  chosenFor?: string;
}

interface PageWithExtras {
  /** The phone that is looked at. */
  productKey?: string;
  selectedInsurance?: ForPhone;
  selectedAccessory?: ForPhone;
}

/**
 * What is ordered with the phone and counted in its price. The cards take over what fits another phone, too; where one
 * didn't load, the former phone's extras stay away, and are there again with that phone.
 */
export function extrasOf<Page extends PageWithExtras>({
  productKey,
  selectedInsurance,
  selectedAccessory,
}: Page): Pick<Page, "selectedInsurance" | "selectedAccessory"> {
  const isMeant = (extra: ForPhone | undefined) => !extra?.chosenFor || extra.chosenFor === productKey;
  return {
    selectedInsurance: isMeant(selectedInsurance) ? selectedInsurance : undefined,
    selectedAccessory: isMeant(selectedAccessory) ? selectedAccessory : undefined,
  };
}
