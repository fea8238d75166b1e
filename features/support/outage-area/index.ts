export { type OutageArea, type ParsedOutageArea, parseOutageArea, verifyCoordinate } from "./outageArea";
export { OutageScreens } from "./screens";
