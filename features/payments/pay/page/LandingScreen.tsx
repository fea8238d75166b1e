import { useAfterReturn } from "@quarvel/core/store";
import { storeAndValidateOneClickPaymentData } from "@quarvel/features/payments/openers";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { ScrollView, View } from "react-native";
import { useLabel } from "../labels";

export const LandingScreen = ({ route }: ScreenProps<"oneClickPaymentLandingPage">) => (
  <Landing accountNumber={route.params?.accountNumber} />
);

/** Loads an account's payment and gives way to its page. */
export function Landing({ accountNumber = "" }: { accountNumber?: string }) {
  const navigation = useNavigation<ScreenProps<"makePayment">["navigation"]>();
  const [failedAccount, setFailedAccount] = useState<string>();
  const hasFailed = failedAccount === accountNumber;

  // Only in front: the answer takes the place of the whole flow, also of another payment that lies over this page.
  useFocusEffect(
    useCallback(() => {
      if (hasFailed) return;
      let isWanted = true;
      void getOneClickPaymentData(accountNumber).then(([error, data]) => {
        if (!isWanted) return;
        if (error || !storeAndValidateOneClickPaymentData(data, accountNumber))
          setFailedAccount(accountNumber);
        else navigation.reset({ routes: [{ name: "makePayment", params: { accountNumber } }] });
      });
      return () => {
        isWanted = false;
      };
    }, [accountNumber, hasFailed, navigation]),
  );

  return hasFailed ? <NotLoaded onRetry={() => setFailedAccount(undefined)} /> : <PaymentPlaceholder />;
}

function PaymentPlaceholder() {
  const styles = useStyles();
  const label = useLabel();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label("loading")}
      style={[styles.page, styles.placeholder]}
    >
      <LoaderSkeletonElement fixedHeight={20} customStyle={styles.line} />
      <LoaderSkeletonElement fixedHeight={72} customStyle={styles.amount} />
      <LoaderSkeletonElement fixedHeight={20} customStyle={styles.line} />
      <View style={styles.rows}>
        <LoaderSkeletonElement fixedHeight={48} />
        <LoaderSkeletonElement fixedHeight={48} />
      </View>
      <LoaderSkeletonElement fixedHeight={80} cornerRadius={BorderRadius.full} />
    </View>
  );
}

function NotLoaded({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  const label = useLabel();
  useAfterReturn(onRetry);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.failure}>
      <MyQuarvelPictograms.ConnectionLost size={IconSize._5XL} />
      <Text
        role="heading"
        styleName="headingLgBold"
        text={label("notLoadedTitle")}
        customStyle={styles.centred}
      />
      <Text styleName="bodyBaseRegular" text={label("notLoadedText")} customStyle={styles.centred} />
      <Button label={label("retryLabel")} onPress={onRetry} />
    </ScrollView>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  placeholder: { gap: Space.sm, paddingHorizontal: Space.lg, paddingVertical: Space.xl },
  line: { alignSelf: "center", width: 140 },
  amount: { alignSelf: "center", width: 220 },
  rows: { flex: 1, gap: Space.md, marginTop: Space.lg },
  failure: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.md, padding: Space.lg },
  centred: { textAlign: "center" },
}));
