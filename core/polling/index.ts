export { createPoller, type Poller, type PollerOptions } from "./poller";
export { usePoller } from "./usePoller";
