export { BoldText, type BoldTextProps } from "./BoldText";
export { Eyebrow, EyebrowBoxed, type EyebrowBoxedProps, type EyebrowProps } from "./Eyebrow";
export { SectionFooter, SectionHeader, type SectionHeaderProps, type SectionProps } from "./Section";
export { type TovaneLabelProps, TovaneMediumLabel, TovaneRegularLabel } from "./TovaneLabel";
