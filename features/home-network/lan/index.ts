export { type GatewayRecord, parseData, readGatewayPage } from "./gatewayPages";
export { fetchCurrentWifiStrength, toDbm } from "./wifiStrength";
