import { requireOptionalNativeModule } from "expo";
import { createHttpEngine } from "./httpEngine";
import { noiseBytes } from "./noise";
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

const engineOfHost = (engine: EngineModule): SpeedTestEngine => ({
  init: () => engine.init(),
  startSpeedTest: (isQUARVELServers) => engine.startSpeedTest(isQUARVELServers),
  runShortTest: (isQUARVELServers) => engine.runShortTest(isQUARVELServers),
  cancel: () => engine.cancel(),
  subscribe({ onDownload, onUpload, onResult, onError }) {
    const subscriptions = [
      onDownload && engine.addListener("onDownload", onDownload),
      onUpload && engine.addListener("onUpload", onUpload),
      engine.addListener("onResult", onResult),
      onError && engine.addListener("onError", onError),
    ];
    return () => {
      for (const subscription of subscriptions) subscription?.remove();
    };
  },
});

const hostModule = requireOptionalNativeModule<EngineModule>("ReactNativeSpeedTestModule");

/** The native host's engine where there is one. Phones cannot make a blob of bytes. */
export const speedTestEngine: SpeedTestEngine = hostModule
  ? engineOfHost(hostModule)
  : createHttpEngine(noiseBytes);
