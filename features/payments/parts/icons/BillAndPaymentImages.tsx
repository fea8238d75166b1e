/*
 * Turns an icon's key into a drawn icon by way of tables that give each key a name and, for some,
 * a colour. One factory, drawnBy, makes a component for each of the two tables, so both treat
 * unknown keys, colours and sizes alike. The helpers at the end draw single, fixed icons for
 * warnings and for fields with an error.
 */
import { BillAndPayActionIcon, ServiceIcons } from "@quarvel/features/payments/model";
import { type ColorKey, IconSize } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { ColorValue, StyleProp, ViewStyle } from "react-native";

export interface PaymentIconProps<Icon> {
  /** It comes from the server: one that is not known draws nothing. */
  icon?: Icon;
  /** Without it the style sizes the icon, else it has the usual size. */
  size?: number;
  /**
   * Applied after the usual size, so a width or height in it wins.
   */
  customStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * Without a colorKey the choice of colour is left to the icon component.
 */
type Look = readonly [name: IconName, colorKey?: ColorKey];

/**
 * The Record type demands a look for every member of the enum, so a new one doesn't compile until
 * it is added here. Two keys may share a picture and differ in colour: WARNING and
 * EXCLAMATION_TRIANGLE_ORANGE draw the same triangle, one in iconUrgent, the other in iconWarning.
 */
const SERVICE_LOOKS: Record<ServiceIcons, Look> = {
  [ServiceIcons.WIRELESS]: ["Smartphone"],
  [ServiceIcons.DRAVIEL]: ["MobileTower"],
  [ServiceIcons.INTERNET_AND_HOME]: ["Wifi"],
  [ServiceIcons.INTERNET_AND_HOME_AND_TV]: ["Tv"],
  [ServiceIcons.MORE]: ["More"],
  [ServiceIcons.CHEVRON_DOWN]: ["ChevronDown"],
  [ServiceIcons.CHECK_CIRCLE]: ["CheckCircleFilled", "iconSuccess"],
  [ServiceIcons.EXCLAMATION_CIRCLE]: ["ExclamationCircleFilled", "iconUrgent"],
  [ServiceIcons.AUTO_PAY]: ["AutoPay", "iconActive"],
  [ServiceIcons.OK]: ["CheckCircle", "iconSuccess"],
  [ServiceIcons.INFO]: ["InformationCircleFilled", "iconInfo"],
  [ServiceIcons.WARNING]: ["ExclamationTriangleFilled", "iconUrgent"],
  [ServiceIcons.EXCLAMATION_TRIANGLE_ORANGE]: ["ExclamationTriangleFilled", "iconWarning"],
  [ServiceIcons.CALENDAR_ICON]: ["Calendar1"],
};

/**
 * The disabled AutoPay has the picture of the enabled one and differs in its colour alone.
 */
const ACTION_LOOKS: Record<BillAndPayActionIcon, Look> = {
  [BillAndPayActionIcon.BILL_DETAILS_ICON]: ["Bill"],
  [BillAndPayActionIcon.AUTOPAY_ICON]: ["AutoPay"],
  [BillAndPayActionIcon.AUTOPAY_ICON_DISABLED]: ["AutoPay", "iconNeutralDisabled"],
  [BillAndPayActionIcon.MANAGE_PAYMENT_ICON]: ["CreditCard2"],
  [BillAndPayActionIcon.MAKE_PAYMENT_ICON]: ["CreditCard1"],
  [BillAndPayActionIcon.PAYMENT_HISTORY_ICON]: ["History"],
  [BillAndPayActionIcon.BILLING_SUPPORT_ICON]: ["QuestionCircle"],
};

const USUAL_SIZE = { width: IconSize._MD, height: IconSize._MD };

/**
 * The table is bound once, when the module loads, so each component keeps one identity between
 * renders and React doesn't mount its icons anew.
 */
const drawnBy = <Icon extends string>(looks: Record<Icon, Look>) =>
  function PaymentIcon({ icon, fill, customStyle, ...rest }: PaymentIconProps<Icon> & { fill?: ColorValue }) {
    // A missing or unknown key ends in an empty list, which leaves name and colorKey undefined
    // instead of throwing. CHECK_CIRCLE gives "CheckCircleFilled" and "iconSuccess".
    const [name, colorKey] = (icon && looks[icon]) ?? [];
    // A fill replaces the table's colour: only one of color and colorKey is ever passed.
    const paint = fill ? { color: fill } : { colorKey };
    return <MyQuarvelIconByName name={name} {...paint} style={[USUAL_SIZE, customStyle]} {...rest} />;
  };

/** A service, or the state of its bill in that state's colour. */
export const BillAndPaymentImages = drawnBy(SERVICE_LOOKS);

/** What stands before a row of a bill's actions. */
export const BillAndPayActionImage = drawnBy(ACTION_LOOKS);

const BillAndPaymentIconName = { INFORMATION_CIRCLE_FILLED: "InformationCircleFilled" } as const;
/**
 * The type shares its name with the constant and is the union of its values, so a new entry above
 * widens it by itself.
 */
type BillAndPaymentIconName = (typeof BillAndPaymentIconName)[keyof typeof BillAndPaymentIconName];

const keyToIconMapper = (name: BillAndPaymentIconName, look: { size?: number; colorKey?: ColorKey }) => (
  <MyQuarvelIconByName name={name} {...look} />
);

export const orangeWarningIcon = () => (
  <BillAndPaymentImages icon={ServiceIcons.EXCLAMATION_TRIANGLE_ORANGE} />
);

/** A field's trailing icon. */
export const displayErrorIcon = (hasError: boolean | undefined) =>
  hasError
    ? keyToIconMapper(BillAndPaymentIconName.INFORMATION_CIRCLE_FILLED, {
        size: IconSize._MD,
        colorKey: "iconUrgent",
      })
    : undefined;
