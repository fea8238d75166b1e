export { DevicePicture } from "./DevicePicture";
export { FloatingCard } from "./FloatingCard";
export { FoldRow } from "./FoldRow";
export { HubText } from "./HubText";
export { followLink, getLinkClickParams, type HubLink, type LinkReport } from "./hubLink";
export { LineHeader, type LineHeaderData } from "./LineHeader";
export { LinkRow } from "./LinkRow";
export { MarkedText } from "./MarkedText";
