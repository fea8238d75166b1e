export { PageCard } from "./PageCard";
