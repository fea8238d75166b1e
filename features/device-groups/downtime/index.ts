export { DeleteTextBtn } from "./DeleteTextBtn";
export { DowntimeList } from "./DowntimeList";
export { DowntimeSheet } from "./DowntimeSheet";
export { useDowntimes } from "./useDowntimes";
