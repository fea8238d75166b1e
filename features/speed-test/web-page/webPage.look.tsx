/*
 * Gives a scene to each page of the web speed test; the results get fixed speeds as params, so no
 * test has to run first.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const ravi = { customer: "ravi", flagSet: "new" } as const;
const speeds = {
  gateway: { download: 485_000, upload: 470_000 },
  device: { download: 210_000, upload: 88_000 },
};

export default {
  start: () => renderScreen("SpeedTestScreen", ravi),
  run: () => renderScreen("domivoSpeedTest", ravi),
  results: () => renderScreen("domivoSpeedTestResults", { ...ravi, params: speeds }),
} satisfies Scenes;
