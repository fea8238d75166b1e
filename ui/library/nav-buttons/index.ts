export { ArrowBackBtn } from "./ArrowBackBtn";
export { AndroidBackButtonContext } from "./androidBackButtonContext";
export { BackButton } from "./BackButton";
export { CloseButton, type CloseButtonProps } from "./CloseButton";
export { darkCloseIcon, whiteCloseIcon } from "./closePictures";
export { Direction } from "./direction";
export { HeaderTextButton } from "./HeaderTextButton";
export { RightArrow } from "./RightArrow";
