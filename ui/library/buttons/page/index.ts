export { BottomAction, type BottomActionProps } from "./BottomAction";
export { NewBottomAction, type NewBottomActionProps } from "./NewBottomAction";
export { PageButton, type PageButtonProps } from "./PageButton";
export { PageButtonFixed, type PageButtonFixedProps } from "./PageButtonFixed";
