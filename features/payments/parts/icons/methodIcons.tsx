/*
 * Picks the picture for a way to pay. PaymentMethodImages looks first among the pictures of
 * security codes and hands every other icon to ManagePaymentMethodIconMapper, which knows the
 * marks and falls back to a plain card. Neither table has to be complete, as a key found in
 * neither still ends in that card.
 */
import { MethodIcon } from "@quarvel/features/payments/model";
import { type ColorKey, IconSize } from "@quarvel/ui/design-system/tokens";
import {
  Ccv3DigitSvg,
  Ccv4DigitSvg,
  ClickToPayIconSvg,
  IconCCAmexSvg,
  IconCCVisaSvg,
  MasterCardIcon,
  MyQuarvelIcons,
  WalletIconSvg,
} from "@quarvel/ui/icons/ds";
import type { IconProps } from "@quarvel/ui/icons/picture";
import type { ComponentType } from "react";
import type { PaymentIconProps } from "./BillAndPaymentImages";

type MethodIconProps = PaymentIconProps<MethodIcon> & { color?: ColorKey };
type Picture = ComponentType<IconProps<ColorKey>>;

const MARKS: Partial<Record<MethodIcon, Picture>> = {
  [MethodIcon.VISA]: IconCCVisaSvg,
  [MethodIcon.MASTERCARD]: MasterCardIcon,
  [MethodIcon.AMEX]: IconCCAmexSvg,
  [MethodIcon.BANK_ACCOUNT]: MyQuarvelIcons.Bank,
  [MethodIcon.APPLE_PAY]: WalletIconSvg,
  [MethodIcon.CLICK_TO_PAY]: ClickToPayIconSvg,
};

/**
 * Kept apart from MARKS because only PaymentMethodImages knows them: the mapper alone would draw a
 * plain card for either.
 */
const CODE_PICTURES: Partial<Record<MethodIcon, Picture>> = {
  [MethodIcon.CVV_3_DIGITS_SHEET]: Ccv3DigitSvg,
  [MethodIcon.CVV_4_DIGITS_SHEET]: Ccv4DigitSvg,
};

/**
 * A default that customStyle may override, as it comes later in the style list.
 */
const MARK_SIZE = { width: IconSize._LG, height: IconSize._LG };

/** A way to pay. A card without a mark of its own is drawn as a plain one. */
export function ManagePaymentMethodIconMapper({ icon, color, customStyle, ...rest }: MethodIconProps) {
  // No icon at all draws nothing; the plain card is for an icon that is given but has no mark.
  if (!icon) return null;
  const Mark = MARKS[icon] ?? MyQuarvelIcons.CreditCard1;
  return <Mark colorKey={color} style={[MARK_SIZE, customStyle]} {...rest} />;
}

/** The same, and the pictures that show where a card's security code stands. */
export function PaymentMethodImages(props: MethodIconProps) {
  const CodePicture = props.icon && CODE_PICTURES[props.icon];
  // Code pictures get no MARK_SIZE, so their size is left to customStyle and to the picture
  // itself.
  if (!CodePicture) return <ManagePaymentMethodIconMapper {...props} />;
  return <CodePicture style={props.customStyle} accessibilityLabel={props.accessibilityLabel} />;
}
