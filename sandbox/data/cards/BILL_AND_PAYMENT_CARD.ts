import type { BillCardData } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { billCardOf } from "../bills/billCard";
import { billServicesOf } from "../bills/services";

/** The classic card finds the way to pay by itself. */
export default (call: Call): BillCardData =>
  billCardOf(
    call,
    billServicesOf(call).map(({ paymentCTA, ...service }) => service),
  );
