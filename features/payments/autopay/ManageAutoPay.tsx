/*
 * Loads the AutoPay data and shows the management page in one of two looks, or an error page when
 * there is no data. Both looks share one autopay object, and its picker sheet is rendered beside
 * them.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { sendManageAutoPayPageLoad } from "@quarvel/features/payments/analytics";
import type { ManageAutoPayData } from "@quarvel/features/payments/state";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { AutoPayPage } from "./AutoPayPage";
import { ClassicAutoPay } from "./ClassicAutoPay";
import { NewerAutoPay } from "./NewerAutoPay";
import { text } from "./texts";
import { useAutoPay } from "./useAutoPay";
import { useAutoPayData } from "./useAutoPayData";

export default function ManageAutoPay() {
  const data = useAutoPayData();
  // The key remounts the page for another account, so a switch position or chosen method cannot
  // carry over from the previous one.
  if (data) return <AccountAutoPay key={data.accountNumber} data={data} />;
  return (
    <AutoPayPage>
      <PageError title={text("autopay.notLoaded")} />
    </AutoPayPage>
  );
}

function AccountAutoPay({ data }: { data: ManageAutoPayData }) {
  const autopay = useAutoPay(data);
  const Look = autopay.isAccountLander ? NewerAutoPay : ClassicAutoPay;
  useReportPageOnFocus(sendManageAutoPayPageLoad);
  return (
    <>
      <Look data={data} autopay={autopay} />
      {autopay.picker.sheet}
    </>
  );
}
