export { Accordion, type AccordionProps } from "./Accordion";
export { accordionTestIds } from "./accordionTestIds";
export { BaseAccordion, type BaseAccordionProps } from "./BaseAccordion";
export { ListAccordion } from "./ListAccordion";
export { useAccordionAnimation } from "./useAccordionAnimation";
export { useAccordionLogic } from "./useAccordionLogic";
