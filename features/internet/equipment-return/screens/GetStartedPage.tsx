/*
 * Opens the equipment return: it loads what the home has and offers to return equipment, to cancel
 * the coverage, or says that nothing is left. The answer goes two ways, into this screen's own
 * params for the header and on to the next page with the account number. Later pages can thus read
 * it from their params.
 */
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { ReturnEquipmentScreens } from "@quarvel/features/internet/names";
import { useHomeBan } from "@quarvel/features/internet/page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Notice, Row, Rows } from "@quarvel/ui/page-pieces";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { extractPageLoad } from "../reports";
import { canCancel, canReturn, type ReturnEquipmentInfo } from "../returnEquipment";
import { getReturnEquipment } from "../returnEquipmentService";
import { text } from "../texts";
import { EquipmentHeaderCard } from "./cards";

export function GetStartedPage({ route, navigation }: ScreenProps<"internetReturnGetStarted">) {
  const ban = useHomeBan(route.params);
  // Undefined stands for loading; after that it holds an error or the data.
  const [result, setResult] = useState<ServiceResult<ReturnEquipmentInfo>>();
  // Changes only with the account, so the focus effect loads again for another account but not at
  // each render.
  const load = useCallback(async () => setResult(await getReturnEquipment({ ban })), [ban]);
  // At each visit: whoever comes back from a return without an answer may have made it.
  useFocusEffect(useCallback(() => void load(), [load]));
  const [error, returnEquipmentInfo] = result ?? [];
  // For the header, whose close button reports what the answer says.
  useEffect(() => navigation.setParams({ returnEquipmentInfo }), [navigation, returnEquipmentInfo]);

  function retry() {
    // Clearing the result first brings back the loading state. A load on a later visit does not
    // clear it, so the old choices stay until the new answer is there.
    setResult(undefined);
    void load();
  }
  return (
    <Fetched
      fetching={{ data: returnEquipmentInfo, isLoading: !result, hasError: !!error, retry }}
      errorTitle={text("equipmentReturn.notLoaded")}
    >
      {(info) => <Choices accountNumber={ban} returnEquipmentInfo={info} />}
    </Fetched>
  );
}

/**
 * A component of its own, so that the page load is reported with data at hand and not while it is
 * still being fetched.
 */
function Choices(params: { accountNumber: string; returnEquipmentInfo: ReturnEquipmentInfo }) {
  const info = params.returnEquipmentInfo;
  const { header, returnOption, cancelOption, nothingLeft, analytics } = info.getStarted ?? {};
  // Stands before the early return because hooks must run in the same order at each render. An
  // incomplete page load becomes null.
  usePageLoad(extractPageLoad(analytics?.pageLoad));

  // For example, an empty equipment list and no cancelEWCSReview end here. With one of the two,
  // only its row is shown; with both, both are.
  if (!canReturn(info) && !canCancel(info)) {
    return (
      <Page>
        <Notice pictogram="Box" {...nothingLeft} />
      </Page>
    );
  }
  return (
    <Page>
      <EquipmentHeaderCard data={header} />
      <Rows>
        {canReturn(info) && (
          <Row
            {...returnOption}
            icon={<MyQuarvelIcons.Box size={IconSize._MD} />}
            onPress={() =>
              rootNavigation.navigate(InternetStackScreenName.SIMPLE_RETURN_EQUIPMENT_MODAL, params)
            }
          />
        )}
        {canCancel(info) && (
          <Row
            {...cancelOption}
            icon={<MyQuarvelIcons.WifiOff size={IconSize._MD} />}
            onPress={() => rootNavigation.navigate(ReturnEquipmentScreens.CANCEL_SERVICE, params)}
          />
        )}
      </Rows>
    </Page>
  );
}
