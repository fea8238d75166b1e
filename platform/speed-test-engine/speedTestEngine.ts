import { requireOptionalNativeModule } from "expo";
import type { SpeedTestEngine, SpeedTestEvents } from "./types";

interface EngineModule {
  init(): Promise<void>;
  startSpeedTest(isQUARVELServers: boolean): void;
  runShortTest(isQUARVELServers: boolean): void;
  cancel(): void;
  addListener<Name extends keyof SpeedTestEvents>(
    name: Name,
    listener: NonNullable<SpeedTestEvents[Name]>,
  ): { remove(): void };
}

const engine = requireOptionalNativeModule<EngineModule>("ReactNativeSpeedTestModule");

/** Measures the connection of this device. One test at a time. */
export const speedTestEngine: SpeedTestEngine = {
  async init() {
    if (!engine) throw new Error("This build has no speed-test engine");
    await engine.init();
  },
  startSpeedTest: (isQUARVELServers) => engine?.startSpeedTest(isQUARVELServers),
  runShortTest: (isQUARVELServers) => engine?.runShortTest(isQUARVELServers),
  cancel: () => engine?.cancel(),
  subscribe({ onDownload, onUpload, onResult, onError }) {
    const subscriptions = [
      onDownload && engine?.addListener("onDownload", onDownload),
      onUpload && engine?.addListener("onUpload", onUpload),
      engine?.addListener("onResult", onResult),
      onError && engine?.addListener("onError", onError),
    ];
    return () => {
      for (const subscription of subscriptions) subscription?.remove();
    };
  },
};
