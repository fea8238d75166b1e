import type { BillService } from "@quarvel/features/bills/model";
import { isAutoPayAccount } from "@quarvel/features/bills/wording";
import type { Cta } from "@quarvel/features/payments/model";
import { namesTheWay } from "./cardButtons";

/** Absent where AutoPay can't be set up. Whoever has it can always change or end it. */
export const autoPayCtaOf = (service: BillService): Cta | undefined =>
  service.autoPayCTA ?? (isAutoPayAccount(service) ? {} : undefined);

/** To the newest bill on the site, else to all of them. */
export const viewBillCtaOf = ({ viewBillCTA, viewAndDownloadBills }: BillService): Cta | undefined =>
  [viewBillCTA, { ...viewAndDownloadBills, ctaActions: viewAndDownloadBills?.actions }].find(
    (cta) => cta && namesTheWay(cta),
  );
