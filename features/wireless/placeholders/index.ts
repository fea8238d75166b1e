export { ServiceCheckupSkeleton } from "./ServiceCheckupSkeleton";
