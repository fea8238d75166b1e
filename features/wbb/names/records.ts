export interface WbbFullAddress {
  addressLine1?: string;
  addressLine2?: string;
  streetNumber?: string;
  streetName?: string;
  streetType?: string;
  city?: string;
  stateOrProvince?: string;
  postCode?: string;
}

/** A service address. A link names it by its id alone, and one that was typed by hand may have none. */
export interface WbbAddress {
  addressId?: string;
  fullAddress?: WbbFullAddress;
  serviceQualification?: {
    isAddressWbbQualified?: boolean;
    /** The customer has Velora there. */
    isServed?: boolean;
  };
}

export interface PdpInfoDescription {
  description?: string;
}

export interface PdpInfoWarningCard {
  warningHeader?: string;
  label?: string;
  description?: string;
  iconType: string;
}

export interface PdpInfoListCard {
  label?: string;
  description?: string;
}

/** Text, or cards that are warnings if the first has an icon. */
export type PdpInfoData = PdpInfoDescription | PdpInfoWarningCard[] | PdpInfoListCard[];

export interface PdpInfoDetails {
  title?: string;
  data: PdpInfoData;
  /** Opens the specifications from the row. */
  specifications?: Specifications;
}

/** A button under the product with the page that it opens. */
export interface PdpInfoItem {
  title: string;
  data: PdpInfoDetails[];
}

export interface SpecificationsCard {
  header?: string;
  specificationsLabelDescription?: { label?: string; description?: string }[];
}

export interface Specifications {
  /** Of the row that opens the page, and of the page. */
  title?: string;
  specificationsCards?: SpecificationsCard[];
  bottomPageLabel?: string;
}
