export { PageCard, type PageCardProps } from "./PageCard";
