export { AD_SLOT_CARD, AdSlotCard } from "./AdSlotCard";
