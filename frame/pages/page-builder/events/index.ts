export { type EventBus, EventBusProvider, useEventBus, usePageEvents } from "./EventBus";
export { useEventBridge } from "./useEventBridge";
export { useRealtimeEventBridge } from "./useRealtimeEventBridge";
