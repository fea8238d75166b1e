export { AddOnInsuranceCard as NativePdpInsuranceCard } from "@quarvel/features/buying/add-ons";
