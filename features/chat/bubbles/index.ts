export { bubbleStyles } from "./bubbleStyles";
export { ChatLogo } from "./ChatLogo";
export { type Chip, ChipButtonsV2, CustomButton } from "./ChipButtonsV2";
export { HtmlMessage } from "./HtmlMessage";
export { TimeStamps } from "./TimeStamps";
