import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const line = {
  ctn: "5550100142",
  id: "5550100142",
  name: "Jane",
  status: "Active",
  connectionType: "cellular",
} as const;

export default [
  { screen: "internetDeviceDetails", params: { macId: "02:c9:e9:92:20:01" } },
  { screen: "internetWirelessDeviceAssociation", params: { device: line } },
] satisfies ScreenSample[];
