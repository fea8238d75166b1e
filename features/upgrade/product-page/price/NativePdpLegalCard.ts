export { AgnosticLegalCard as NativePdpLegalCard } from "@quarvel/features/device-page";
