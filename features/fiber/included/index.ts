export {
  FiberConfigurationWhatsIncludedCard,
  type WhatsIncludedRecord,
} from "./FiberConfigurationWhatsIncludedCard";
