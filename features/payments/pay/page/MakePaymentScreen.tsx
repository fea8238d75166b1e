import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { PaymentMethodSelection } from "@quarvel/features/payments/methods";
import type { BillingService, PaymentProfile } from "@quarvel/features/payments/model";
import { oneClickPaymentTestIds } from "@quarvel/features/payments/parts";
import { loginModule } from "@quarvel/frame/login/module";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import { Hairline } from "@quarvel/ui/design-system/card";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { PageLabels, useLabel } from "../labels";
import type { MakePaymentParams } from "../names";
import { PaymentRewardsSection } from "../points/PaymentRewardsSection";
import { Landing } from "./LandingScreen";
import { MakePaymentHeader } from "./MakePaymentHeader";
import { OneClickPaymentHeader } from "./OneClickPaymentHeader";
import { PaymentDateNotice, PaymentDateRow } from "./PaymentDateRow";
import { PaymentFooter } from "./PaymentFooter";
import { type PaymentPageData, usePageData } from "./usePageData";
import { usePaymentPage } from "./usePaymentPage";

export function MakePaymentScreen({ route: { params } }: ScreenProps<"makePayment">) {
  usePageColor("uiRibbonBackgroundWhite");
  return <Opening key={`${params?.accountNumber} ${params?.opening}`} {...params} />;
}

function Opening({ accountNumber, allSetPaymentMethod }: MakePaymentParams) {
  const { data, renew } = usePageData(accountNumber);
  if (!data) return <Landing accountNumber={accountNumber} />;
  return (
    <PageLabels value={data.labels ?? {}}>
      <OneClickPayment data={data} renew={renew} preferredMethod={allSetPaymentMethod} />
    </PageLabels>
  );
}

function OneClickPayment({
  data,
  renew,
  preferredMethod,
}: {
  data: PaymentPageData;
  renew: (newer: PaymentPageData) => void;
  preferredMethod?: PaymentProfile;
}) {
  const styles = useStyles();
  const label = useLabel();
  const navigation = useNavigation();
  const isNewer = useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER");
  const page = usePaymentPage(data, renew, isNewer, preferredMethod);
  const { picker, isLocked } = page;
  // With large text the foot alone could fill the screen, so it scrolls with the page.
  const isTextLarge = useIsTextLarge();
  const footer = <PaymentFooter page={page} isNewer={isNewer} />;
  const title = data.service.serviceName;

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <KeyboardAvoider style={styles.page}>
      <ScrollView
        testID={oneClickPaymentTestIds.billAndPaymentOneClickMainPage}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.scroll}
      >
        <View style={styles.content}>
          <PaidAccount {...data.service} />
          {isNewer ? <MakePaymentHeader page={page} /> : <OneClickPaymentHeader page={page} />}
          <View>
            <PaymentMethodSelection
              method={page.method}
              onPress={picker.open}
              isLoading={picker.isLoading}
              disabled={isLocked}
            />
            <PaymentDateRow page={page} isNewer={isNewer} />
            <PaymentRewardsSection page={page} isNewer={isNewer} />
            <Hairline />
            {page.isMethodForOtherAmount && !isLocked && (
              <View style={styles.notice}>
                <InlineMessage showBackplate preset="warning" message={label("chooseForAmount")} />
              </View>
            )}
            <PaymentDateNotice page={page} isNewer={isNewer} />
          </View>
        </View>
        {isTextLarge && footer}
      </ScrollView>
      {!isTextLarge && footer}
      {picker.sheet}
    </KeyboardAvoider>
  );
}

/** Which account it is, for a customer with several. */
function PaidAccount({ accountNumber, serviceAddress }: BillingService) {
  const styles = useStyles();
  const label = useLabel();
  const [hasOthers] = useState(() => (loginModule.getAccountInfo()?.accounts?.length ?? 0) > 1);
  if (!hasOthers) return null;
  return (
    <Text
      styleName="bodySmMedium"
      text={serviceAddress || label("accountWithNumber", accountNumber)}
      customStyle={styles.account}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  scroll: { flexGrow: 1 },
  account: { textAlign: "center", marginBottom: -Space.md },
  notice: { marginTop: Space.md },
  content: {
    flexGrow: 1,
    gap: Space.lg,
    paddingHorizontal: Space.lg,
    paddingTop: Space.xl,
    paddingBottom: Space.lg,
  },
}));
