import { type ColorKey, IconSize } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";

/** The types that bring an icon of their own; a "custom" notice has what its caller gives. */
const NOTICE_ICONS = {
  success: { name: "CheckCircleFilled", colorKey: "iconInverseSuccess" },
  information: { name: "InformationCircleFilled", colorKey: "iconInverseInfo" },
  urgent: { name: "ExclamationCircleFilled", colorKey: "iconInverseUrgent" },
  warning: { name: "ExclamationTriangleFilled", colorKey: "iconInverseWarning" },
} as const satisfies Record<string, { name: IconName; colorKey: ColorKey }>;

export type FixedNoticeType = keyof typeof NOTICE_ICONS;

/** The icon of toasts and snackbars, for their dark ground. */
export const NoticeIcon = ({ type }: { type: FixedNoticeType }) => (
  <MyQuarvelIconByName {...NOTICE_ICONS[type]} size={IconSize._MD} />
);
