export { AgnosticCardNames, type AgnosticPdpParams } from "./names";
