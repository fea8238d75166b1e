export { CardWrapper, type CardWrapperProps } from "./CardWrapper";
export { type PageFooterProps, SkeletonPage, type SkeletonPageProps } from "./SkeletonPage";
export { SubSection, type SubSectionProps } from "./SubSection";
export { SubSectionWrapper, type SubSectionWrapperProps } from "./SubSectionWrapper";
