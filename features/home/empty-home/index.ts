export { EmptyHome } from "./EmptyHome";
