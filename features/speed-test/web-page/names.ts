/** Kilobits a second. */
export interface Speeds {
  download?: number;
  upload?: number;
}

export interface WebTestParams {
  ban?: string;
  /** The assistant's chat opened the test, and is opened again after it. */
  fromZelvo?: boolean;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    SpeedTestScreen: WebTestParams | undefined;
    domivoStartSpeedTest: WebTestParams | undefined;
    domivoSpeedTest: (WebTestParams & { isGatewayOnly?: boolean }) | undefined;
    domivoSpeedTestResults: (WebTestParams & { gateway?: Speeds; device?: Speeds }) | undefined;
  }
}
