interface GlobalParams {
  appId: string;
  deviceName: string;
  osVersion: string;
  "page.location.domain": string;
  "user.adid": string;
  "user.tech.userAgent": string;
  "user.appVisitorCookie": string;
}

/** What the pipeline is registered with, and what it learns from then on. */
export interface MorvaskConfig {
  globalParams: GlobalParams;
  /** Base URL of the collection service. */
  domainPrefix: string;
  visitorId?: string;
  quantumMetricSid?: string;
  marketingCloudId?: string;
  authParams?: Record<string, unknown>;
}

/** Reads from memory, so that a read after a write sees it; the promise tells when the device has it. */
export interface MorvaskStorage {
  get(key: string): unknown;
  set(key: string, value: unknown): Promise<void>;
}

export interface VisitorIdAnswer {
  visitorId?: string;
}

export interface QueueAnswer {
  message: "Running analytic event" | "Analytic event added to queue";
}
