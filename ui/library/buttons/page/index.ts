export { BottomAction } from "./BottomAction";
export { NewBottomAction } from "./NewBottomAction";
export { PageButton } from "./PageButton";
export { PageButtonFixed } from "./PageButtonFixed";
