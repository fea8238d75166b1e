export { useOwnPage } from "./useOwnPage";
