export { CircleHighlight } from "./CircleHighlight";
export { InfoBlock } from "./InfoBlock";
export { InfoBlockClipboard } from "./InfoBlockClipboard";
