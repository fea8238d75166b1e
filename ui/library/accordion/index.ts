export { Accordion, type AccordionProps } from "./Accordion";
export { AccordionItem, type AccordionItemRecord } from "./AccordionItem";
export { accordionMockData } from "./accordionMockData";
export { AccordionTestIds } from "./accordionTestIds";
export { Divider, type DividerProps } from "./Divider";
export { FormattedText, type FormattedTextProps } from "./FormattedText";
