export { findTextToHighlight, getBoldWord, getCleanText } from "./findTextToHighlight";
export { TextHighlighter, testHighlighterTestIds } from "./TextHighlighter";
