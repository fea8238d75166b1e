import type { Connection } from "@quarvel/platform/connection";

export type ConnectionStatus = "EXCELLENT" | "GOOD" | "FAIR" | "WEAK" | "UNUSABLE" | "NOT_AVAILABLE";

export const getCellularGeneration = ({ type, cellularGeneration }: Connection) =>
  (type === "cellular" && cellularGeneration) || null;

/** The figure that the back end expects. It falls as the signal grows, so nothing is graded by it. */
export const getWifiConnectionStrength = ({ type, wifiStrength }: Connection) =>
  type === "wifi" && wifiStrength ? Math.round(-10 * Math.log(wifiStrength)) : null;

const BY_GENERATION: Record<string, ConnectionStatus> = {
  "5g": "EXCELLENT",
  "4g": "GOOD",
  "3g": "FAIR",
  "2g": "WEAK",
};

/** Phones tell apps no cellular signal strength: the generation says what to expect. Only Android tells that of Wi-Fi. */
export function connectionStatusOf(connection: Connection): ConnectionStatus {
  const { type, wifiStrength: strength } = connection;
  if (type !== "wifi") return BY_GENERATION[getCellularGeneration(connection) ?? ""] ?? "NOT_AVAILABLE";
  if (!strength) return "NOT_AVAILABLE";
  if (strength >= 80) return "EXCELLENT";
  if (strength >= 60) return "GOOD";
  if (strength >= 35) return "FAIR";
  return strength > 10 ? "WEAK" : "UNUSABLE";
}

export const getCellularConnectionTitle = (connection: Connection) =>
  [connection.carrier, getCellularGeneration(connection)?.toUpperCase()].filter(Boolean).join(" ");

/** A speed that was measured on another network says nothing of this one. */
export function wasMeasuredOn(
  { type, wifiName = "" }: Connection,
  test: { connectionDetailedType: string; wifiSSID: string },
): boolean {
  // Many phones tell no Wi-Fi name: that alone does not part Wi-Fi from cellular.
  return (type === "wifi") === (test.connectionDetailedType === "WIFI") && wifiName === test.wifiSSID;
}
