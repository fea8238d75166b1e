export { type PagingOptions, usePaging } from "./usePaging";
