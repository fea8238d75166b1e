/** The cards that a picker takes, by the display names of their components; it draws no others. */
export const AllowedChildrenType = {
  TextWideCard: "TextWideCard",
  MenuOptionsDefault: "MenuOptionsDefault",
  CapacityWideCard: "CapacityWideCard",
  PaymentPreferenceWideCard: "PaymentPreferenceWideCard",
  OneSectionTextWideCard: "OneSectionTextWideCard",
  TradeInWideCard: "TradeInWideCard",
  InsuranceItem: "InsuranceItem",
  NoThanks: "NoThanks",
  TextAndOptionalFieldCard: "TextAndOptionalFieldCard",
  BoostersSelectionCard: "BoostersSelectionCard",
  BoostersEmptyCard: "BoostersEmptyCard",
  WbbTextCard: "WbbTextCard",
} as const;
