export {
  FiberConfigurationWhatsIncludedCard,
  type IncludedItem,
  type WhatsIncludedRecord,
} from "./FiberConfigurationWhatsIncludedCard";
