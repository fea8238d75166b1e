export { DebugPreview } from "./DebugPreview";
