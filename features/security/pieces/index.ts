export { BulletPointIcon, bulletPoint, bulletPointIcon } from "./BulletPointIcon";
export { BlurCardWrapper, CommonMsdbCardStyle } from "./cards";
export { GraphDot, GraphLabel } from "./GraphLabel";
export { NoPhones } from "./NoPhones";
export { handleOpenApplicationUrl, handleWebViewUrl } from "./openUrl";
export { IconType, SecurityStatusAlertIcon } from "./SecurityStatusAlertIcon";
export { SpamAlert } from "./SpamAlert";
export { mobileSecurityTestIds, msdbTestIds } from "./testIds";
