export { ConfigScreen } from "./ConfigScreen";
export { MockKobrixCtnScreen } from "./MockKobrixCtnScreen";
export { saveEnvExtraData, saveRuntimeDebugData } from "./saving";
