export { ErrorCard, type ErrorCardProps } from "./ErrorCard";
export { ErrorModal, type ErrorModalProps } from "./ErrorModal";
export { ErrorPage, type ErrorPageProps } from "./ErrorPage";
export { IADefaultErrorPage } from "./IADefaultErrorPage";
export { QuestionWindow } from "./QuestionWindow";
export { SwappableIcon, type SwappableIconProps } from "./SwappableIcon";
