import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { sessionValue } from "@quarvel/core/session";
import { sendMakePaymentMethodSelectionPageLoad } from "@quarvel/features/payments/analytics";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddMethodButton } from "./AddMethodButton";
import { type MethodOffer, PaymentMethods } from "./PaymentMethods";

interface Selection {
  offer: MethodOffer;
  onAdd: (setIsLoading: (isLoading: boolean) => void) => void;
  onClosed: () => void;
}

/** What the page that asked offers. It holds functions, which a route's parameters cannot. */
export const askedSelection = sessionValue<Selection | undefined>(() => undefined);

/** Where the newer pages choose: the body of a page of its own. */
export function SelectPaymentMethod({ onDone }: { onDone: () => void }) {
  const navigation = useNavigation();
  const selection = askedSelection.useValue();
  const [isLoading, setIsLoading] = useState(false);
  // Not when it is gone: on phones it slides away first, and analytics gives a press to the page reported last.
  useEffect(
    () => navigation.addListener("beforeRemove", () => selection?.onClosed()),
    [navigation, selection],
  );
  useReportPageOnFocus(
    () => selection && sendMakePaymentMethodSelectionPageLoad(selection.offer.accountNumber),
    [],
    true,
  );

  if (!selection) return null;
  return (
    <View style={styles.body}>
      <PaymentMethods {...selection.offer} onDone={onDone} />
      <AddMethodButton isLoading={isLoading} onPress={() => selection.onAdd(setIsLoading)} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: Space.sm } });
