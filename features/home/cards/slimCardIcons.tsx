/*
 * Maps a card's name to the component that draws its icon. Each entry passes its props on to an
 * icon and fixes the size.
 */
import type { CardIconComponent } from "@quarvel/frame/pages/card-factory/images";
import { MyQuarvelIcons, svgIcon } from "@quarvel/ui/icons/ds";
import { outlines } from "@quarvel/ui/icons/outlines";
import { glyphDrawing } from "@quarvel/ui/icons/picture";

/**
 * Built once when the module loads, so the icon stays the same component from render to render.
 */
const CalendarCheck = svgIcon(glyphDrawing(outlines.calendarCheck, { canvas: 32 }));
const { Bill, ExclamationTriangle, Smartphone, PiggyBank } = MyQuarvelIcons;

/** The home page's cards of one row, which the server sends without a picture. */
export const slimCardIcons: Record<string, CardIconComponent> = {
  TECHNICIAN_VISIT_CARD: (props) => <CalendarCheck {...props} size={24} />,
  ADD_WIRELESS_CARD: (props) => <Smartphone {...props} size={24} />,
  PAYMENT_ARRANGEMENT_CARD: (props) => <PiggyBank {...props} size={24} />,
  // `size` and `colorKey` stand after the spread, so they win over values of the same name in the
  // props.
  LINE_SUSPENDED_CARD: (props) => <ExclamationTriangle {...props} size={24} colorKey="iconUrgent" />,
  FIRST_BILL_CARD: (props) => <Bill {...props} size={24} />,
};
