export { default as darkCloseIcon } from "./images/closeDark.png";
export { default as whiteCloseIcon } from "./images/closeWhite.png";
