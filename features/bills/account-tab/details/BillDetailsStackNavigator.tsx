/*
 * Hosts the two bill details pages of a service in one stack. The server-described page hands the
 * account number to the skeleton page, and on a redirect it is replaced by the built-in page with
 * the same params. The built-in page finds that account in the card kept in the store, so it
 * depends on both the params and a card stored earlier.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { billLabels } from "@quarvel/features/bills/wording";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/theme";
import { ScrollView, View } from "react-native";
import { BillDetailsScreenName } from "../names";
import { reportBillDetails } from "../reports";
import { vovOvavazAccountBillAndPaymentCardDataSelector } from "../state";
import { BillDetailsBody } from "./BillDetailsBody";

const Stack = createAppStackNavigator();

/** It holds both pages, so that the server's can give way to the built-in one. */
export default function BillDetailsStackNavigator() {
  return (
    <Stack.Navigator>
      <Stack.Screen name={BillDetailsScreenName.BILL_DETAILS} component={BillDetails} />
      <Stack.Screen name={BillDetailsScreenName.VOVOVAVAZ_BILL_DETAILS} component={VovOvavazBillDetails} />
    </Stack.Navigator>
  );
}

function BillDetails({ route, navigation }: ScreenProps<"billDetails">) {
  const { BACKGROUND } = useColors();
  const card = useAppSelector(vovOvavazAccountBillAndPaymentCardDataSelector);
  // The stored card starts as an empty object, so services can be undefined here. Missing params
  // or an account number that isn't in the card also end in the error page below.
  const service = card.services?.find(({ accountNumber }) => accountNumber === route.params?.accountNumber);
  // The hook has to stay above the early return, because React needs the same hooks to run on each
  // render.
  useReportPageOnFocus(reportBillDetails);

  // Retrying goes back instead of loading again, since this page only reads the store and fetches
  // nothing itself.
  if (!service) return <PageError leadsOn title={billLabels().billNotLoaded} onRetry={navigation.goBack} />;
  return (
    <ScrollView style={{ backgroundColor: BACKGROUND }}>
      <BillDetailsBody card={card} service={service} />
    </ScrollView>
  );
}

/**
 * Because the redirect replaces this page instead of pushing onto it, Back from the built-in page
 * doesn't return here. The params are passed on unchanged, as the built-in page needs the account
 * number.
 */
function VovOvavazBillDetails({ route: { params }, navigation }: ScreenProps<"vovOvavazBillDetails">) {
  const { FULL_WIDTH_CARD } = useColors();
  useReportPageOnFocus(reportBillDetails);
  return (
    <View style={{ flex: 1, backgroundColor: FULL_WIDTH_CARD }}>
      <SkeletonPage
        skeletonId="vovOvavazBillDetailPage"
        contextParams={{ accountNumber: params?.accountNumber }}
        redirectToMainPage={() => navigation.replace(BillDetailsScreenName.BILL_DETAILS, params)}
        isReplaced
      />
    </View>
  );
}
