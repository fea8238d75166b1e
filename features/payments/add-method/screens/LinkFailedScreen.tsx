/*
 * Says that linking a bank failed and offers typing the account by hand or going back. It is a
 * route of its own, and PayWithBankAccountModal also renders it when there is no linked account.
 */
import { AddPaymentMethodStackScreenName } from "@quarvel/features/payments/model";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { Notice } from "@quarvel/ui/page-pieces";
import { Step } from "../Step";
import { text } from "../texts";

export function LinkFailedScreen() {
  // The form replaces this page, so going back from it doesn't lead to the failure again.
  const ways = (
    <>
      <Button
        label={text("addMethod.enterBankInfo")}
        onPress={() => rootNavigation.replace(AddPaymentMethodStackScreenName.ADD_BANK_ACCOUNT_FORM)}
      />
      <Button
        label={text("addMethod.otherWay")}
        onPress={() => rootNavigation.goBack()}
        variant="secondary"
      />
    </>
  );
  return (
    <Step footer={ways}>
      <Notice
        isCentred
        pictogram="ConnectionLost"
        description={text("addMethod.linkFailedText")}
        title={text("addMethod.linkFailedTitle")}
      />
    </Step>
  );
}
