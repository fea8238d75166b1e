export {
  ExclamationTriangleFilledOrangeSvg,
  ExclamationTriangleIcon,
  RedExclamationCircleIcon,
} from "./exclamationIcons";
