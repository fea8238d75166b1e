export { ArrowBackBtn, type ArrowBackBtnProps } from "./ArrowBackBtn";
export { AndroidBackButtonContext } from "./androidBackButtonContext";
export { BackButton, type BackButtonProps } from "./BackButton";
export { CloseButton, type CloseButtonProps } from "./CloseButton";
export { darkCloseIcon, whiteCloseIcon } from "./closePictures";
export { Direction } from "./direction";
export { HeaderTextButton, type HeaderTextButtonProps } from "./HeaderTextButton";
export { RightArrow, type RightArrowProps } from "./RightArrow";
