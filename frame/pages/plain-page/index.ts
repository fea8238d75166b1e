export { Fetched } from "./Fetched";
export { NothingThere } from "./NothingThere";
export { NothingYet } from "./NothingYet";
export { Page, usePageColor } from "./Page";
export { PagePlaceholder } from "./PagePlaceholder";
export { reportClick, usePageLoad } from "./reports";
export { ScreenFooter } from "./ScreenFooter";
export { useFetchAll } from "./useFetchAll";
