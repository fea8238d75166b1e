import type { CardIconComponent } from "@quarvel/frame/pages/card-factory/images";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";

const { Bill, Calendar2, ExclamationTriangle, Smartphone, PiggyBank } = MyQuarvelIcons;

/** The home page's cards of one row, which the server sends without a picture. */
export const slimCardIcons: Record<string, CardIconComponent> = {
  TECHNICIAN_VISIT_CARD: (props) => <Calendar2 {...props} size={24} />,
  ADD_WIRELESS_CARD: (props) => <Smartphone {...props} size={24} />,
  PAYMENT_ARRANGEMENT_CARD: (props) => <PiggyBank {...props} size={24} />,
  LINE_SUSPENDED_CARD: (props) => <ExclamationTriangle {...props} size={24} colorKey="iconUrgent" />,
  FIRST_BILL_CARD: (props) => <Bill {...props} size={24} />,
};
