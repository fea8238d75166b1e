import type { CardIconComponent } from "@quarvel/frame/pages/card-factory/images";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";

const { Bill, Calendar2, ExclamationTriangle, Smartphone, PiggyBank } = MyQuarvelIcons;

/** The home page's cards of one row, which the server sends without a picture. */
export const slimCardIcons: Record<string, CardIconComponent> = {
  TECHNICIAN_VISIT_CARD: (props) => <Calendar2 {...props} />,
  ADD_WIRELESS_CARD: (props) => <Smartphone {...props} />,
  PAYMENT_ARRANGEMENT_CARD: (props) => <PiggyBank {...props} />,
  LINE_SUSPENDED_CARD: (props) => <ExclamationTriangle {...props} colorKey="iconUrgent" />,
  FIRST_BILL_CARD: (props) => <Bill {...props} />,
};
