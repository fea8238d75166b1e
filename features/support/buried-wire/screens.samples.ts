import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [{ screen: "supportBuriedWireDetails", customer: "ravi" }] satisfies ScreenSample[];
