export { CardWrapper, type CardWrapperProps } from "./CardWrapper";
export { type PageFooterProps, SkeletonPage, type SkeletonPageProps } from "./SkeletonPage";
export { SubSection } from "./SubSection";
export { SubSectionWrapper } from "./SubSectionWrapper";
