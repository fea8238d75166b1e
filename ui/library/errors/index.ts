export { ErrorCard, type ErrorCardProps } from "./ErrorCard";
export { ErrorModal, type ErrorModalProps } from "./ErrorModal";
export { ErrorPage, type ErrorPageProps } from "./ErrorPage";
export { IADefaultErrorPage } from "./IADefaultErrorPage";
export { SwappableIcon, type SwappableIconProps } from "./SwappableIcon";
