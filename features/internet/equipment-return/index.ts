export type { EquipmentItem, ReturnEquipmentInfo } from "./returnEquipment";
