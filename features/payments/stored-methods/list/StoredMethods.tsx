import { PageName, PageUrl } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { LinkName, sendAnalyticsLinkClick } from "@quarvel/features/payments/analytics";
import { openEditPaymentMethodPage } from "@quarvel/features/payments/methods";
import { leavingMethodIds } from "@quarvel/features/payments/service";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { reportStoredMethodsPage, STORED_METHODS_URL } from "../analytics";
import { deleteMethod, resetFailedTries } from "../deleteMethod";
import { type Label, type StoredMethod, useStoredMethods } from "../storedMethods";
import { AnimatePaymentMethod } from "./AnimatePaymentMethod";
import { ManagePaymentsModal } from "./ManagePaymentsModal";
import { ClassicMethodRow, SwipeableMethodRow } from "./methodRows";
import { PaymentMethodLoaders } from "./PaymentMethodLoaders";

/** An account's cards and bank accounts, each with the ways to edit and to delete it. */
export function StoredMethods({ accountNumber }: { accountNumber: string }) {
  const { data, methods, label, hasFailed, load } = useStoredMethods(accountNumber);
  useEffect(resetFailedTries, []);

  if (!data && hasFailed) return <PageError title={label("notLoaded")} onRetry={load} />;
  if (!data) return <PaymentMethodLoaders isManagePaymentMethodsFlow />;
  if (methods.length === 0) return <NoMethods label={label} />;
  return <ManagePaymentProfiles accountNumber={accountNumber} methods={methods} label={label} />;
}

interface ManagePaymentProfilesProps {
  accountNumber: string;
  methods: StoredMethod[];
  label: Label;
}

function ManagePaymentProfiles({ accountNumber, methods, label }: ManagePaymentProfilesProps) {
  const Row = useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER") ? SwipeableMethodRow : ClassicMethodRow;
  const leavingIds = leavingMethodIds.useValue();
  const isLeaving = ({ paymentMethodId }: StoredMethod) => leavingIds.includes(paymentMethodId);
  const deleteInProgress = methods.some(isLeaving);
  // The sheet keeps its method while it slides away.
  const [options, setOptions] = useState<{ method: StoredMethod; isOpen: boolean }>();

  // A keyboard reaches rows that take no touches.
  const whenFree = (act: (method: StoredMethod) => void) => (method: StoredMethod) => {
    if (!deleteInProgress) act(method);
  };
  const edit = whenFree(({ paymentMethodId }) => {
    sendAnalyticsLinkClick(PageUrl[PageName.EDIT_PAYMENT_PAGE], label("editLabel"));
    openEditPaymentMethodPage({ accountNumber, paymentMethodId });
  });
  const remove = whenFree(({ paymentMethodId }) => deleteMethod({ accountNumber, paymentMethodId, label }));
  const openOptions = whenFree((method) => setOptions({ method, isOpen: true }));
  const closingOptions = (act: (method: StoredMethod) => void) => () => {
    if (!options?.isOpen) return;
    setOptions({ ...options, isOpen: false });
    act(options.method);
  };

  return (
    <View>
      {methods.map((method, index) => (
        <AnimatePaymentMethod
          key={method.paymentMethodId}
          index={index}
          isHidden={isLeaving(method)}
          deleteInProgress={deleteInProgress}
        >
          <Row
            method={method}
            label={label}
            onEdit={() => edit(method)}
            onDelete={() => remove(method)}
            onOptions={() => openOptions(method)}
          />
        </AnimatePaymentMethod>
      ))}
      <ManagePaymentsModal
        isVisible={Boolean(options?.isOpen)}
        methodName={options?.method.methodName}
        label={label}
        onEdit={closingOptions(edit)}
        onDelete={closingOptions(remove)}
        onClose={closingOptions(reportNoChoice)}
      />
    </View>
  );
}

function reportNoChoice() {
  sendAnalyticsLinkClick(STORED_METHODS_URL, LinkName.CLOSE_DRAWER);
  reportStoredMethodsPage();
}

function NoMethods({ label }: { label: Label }) {
  return (
    <View style={styles.empty}>
      <MyQuarvelPictograms.Payment size={IconSize._5XL} />
      <Text styleName="headingLgBold" text={label("emptyTitle")} customStyle={styles.centered} />
      <Text styleName="bodyBaseRegular" text={label("emptyText")} customStyle={styles.centered} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: "center", gap: Space.xs, paddingVertical: Space.xl },
  centered: { textAlign: "center" },
});
