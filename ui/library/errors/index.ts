export { ErrorCard, type ErrorCardProps } from "./ErrorCard";
export { ErrorModal } from "./ErrorModal";
export { ErrorPage } from "./ErrorPage";
export { IADefaultErrorPage } from "./IADefaultErrorPage";
export { QuestionWindow } from "./QuestionWindow";
export { SwappableIcon } from "./SwappableIcon";
