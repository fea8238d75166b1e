/*
 * Gathers the public names of the chevron icons: document makers, element makers and the
 * registry's components. A new registry entry must also be named in the destructuring below to
 * become an export of its own.
 */
import { registryEntries } from "./icons";

export {
  ChevronLeft,
  ChevronRight,
  customChevronLeft,
  customChevronRight,
  settingsRefreshIconPath,
} from "./documents";
export {
  ChevronActionButton,
  ChevronRightCircle,
  CloseIcon,
  chevronLeftIcon,
  chevronRightIcon,
  closeIcon,
  customChevronLeftIcon,
  customChevronRightIcon,
} from "./elements";
export { registryEntries };

export const {
  ChevronRightCircleFilled,
  CloseCircleFilled,
  CustomBackChevron,
  ChevronRight24,
  ChevronRightFilled,
  CloseCircle,
  CustomChevronLeft,
  CustomChevronRight,
} = registryEntries;
