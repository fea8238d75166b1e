export { findTextToHighlight, getBoldWord, getCleanText, type TextPiece } from "./findTextToHighlight";
export { TextHighlighter, type TextHighlighterProps, testHighlighterTestIds } from "./TextHighlighter";
