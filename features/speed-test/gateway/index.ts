export { GatewaySpeedTestModule } from "./GatewaySpeedTestModule";
export { type GatewayTest, qualityOf } from "./gatewayTest";
export { useGatewaySpeedTestData } from "./useGatewaySpeedTestData";
