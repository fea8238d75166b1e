export { ClassicOptionRows, type Option } from "./choice/OptionRows";
export { useColorCapacity } from "./choice/useColorCapacity";
export { paymentLabels, useInstallments } from "./choice/useInstallments";
export { useProductKey } from "./choice/useProductKey";
export { useTrevant } from "./choice/useTrevant";
export type {
  ColorCapacityCardData,
  InstallmentsCardData,
  IntentCardData,
  ModelsCardData,
  PriceSummaryCardData,
  PromoCardData,
  TrevantCardData,
} from "./devicePage";
export type { FulfillmentCardData } from "./fulfillment/fulfillment";
export { type LegalCardData, legalCard } from "./legal/AgnosticLegalCard";
export type { EligibilityAnswer } from "./links/agnosticApi";
export type { AgnosticPdpParams } from "./names";
