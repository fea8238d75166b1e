export { ExclamationTriangleIcon, RedExclamationCircleIcon } from "./exclamationIcons";
