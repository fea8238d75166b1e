export { CircleHighlight, type CircleHighlightProps } from "./CircleHighlight";
export { InfoBlock, type InfoBlockProps } from "./InfoBlock";
export { InfoBlockClipboard, type InfoBlockClipboardProps } from "./InfoBlockClipboard";
