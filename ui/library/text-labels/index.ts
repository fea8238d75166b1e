export { BoldText } from "./BoldText";
export { Eyebrow, EyebrowBoxed } from "./Eyebrow";
export { SectionFooter, SectionHeader, type SectionHeaderProps, type SectionProps } from "./Section";
export { TovaneMediumLabel, TovaneRegularLabel } from "./TovaneLabel";
