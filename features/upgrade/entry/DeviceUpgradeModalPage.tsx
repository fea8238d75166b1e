import { PageName } from "@quarvel/core/analytics";
import { featureFlagsManager, useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { NativeUrl, WalStatus } from "@quarvel/core/types";
import { useUpgradeWindow } from "@quarvel/features/upgrade/order/items";
import {
  type ChooseCurrentDeviceParams,
  selectChooseCurrentDeviceParams,
  setOpenedFromNative,
  upgradeDeviceDispatch,
} from "@quarvel/features/upgrade/state";
import { loginModule } from "@quarvel/frame/login/module";
import { UserAccountStatus } from "@quarvel/frame/login/types";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Fetched, Page, PagePlaceholder, useFetchAll } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Notice } from "@quarvel/ui/page-pieces";
import { useEffect } from "react";
import { ChooseCurrentDevice } from "./ChooseCurrentDevice";
import { canGoOnAtOnce, goOnWithNewLine, goOnWithOnlyLine } from "./goOnWithLine";
import { loadUpgradeLines } from "./lines";
import type { UpgradeParams } from "./names";
import { text } from "./texts";

/** Which line gets the new phone? Where only one can, its upgrade goes on at once. */
export function DeviceUpgradeModalPage({ route }: Pick<ScreenProps<"deviceUpgrade">, "route">) {
  const params: UpgradeParams = route.params ?? {};
  const fetching = useFetchAll([loadUpgradeLines]);
  // A lock may have changed since the page opened.
  const latest = useAppSelector(selectChooseCurrentDeviceParams);
  const lines = fetching.data && latest;
  // Not of the latest: an only line that is unlocked meanwhile would lead away from the page of the lock.
  const [loaded] = fetching.data ?? [];
  const hasNewLinePage = useFeatureFlagEnabled("SVC_ENABLE_AGNOSTIC");
  const goOn = loaded && wayPast(loaded, params, hasNewLinePage);
  const { goOnInFront } = useOwnPage();

  useUpgradeWindow(PageName.CHOOSE_CURRENT_DEVICE, {
    deepLink: params.deepLink,
    hasImpression: true,
    referralFlow: typeof params.referralFlow === "string" ? params.referralFlow : undefined,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the way in is told once
  useEffect(() => void upgradeDeviceDispatch(setOpenedFromNative(!!params.openModalFromNative)), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it goes on once
  useEffect(() => goOn && goOnInFront(goOn), [!!goOn]);

  return (
    <Fetched
      fetching={{ ...fetching, data: lines, isLoading: fetching.isLoading || !!goOn }}
      errorTitle={text("upgradeEntry.notLoaded")}
      placeholder={<PagePlaceholder />}
    >
      {(lines) => {
        if (goOn)
          return (
            <Page>
              <PagePlaceholder />
            </Page>
          );
        if (lines.items.length === 0)
          return (
            <NoLines onNewLine={canHaveNewLine(params, hasNewLinePage) && (() => goOnWithNewLine(params))} />
          );
        // Opened again for another line, the page begins anew.
        return <ChooseCurrentDevice key={params.ctn} lines={lines} params={params} />;
      }}
    </Fetched>
  );
}

/** Where there is nothing to choose. */
function wayPast(
  lines: ChooseCurrentDeviceParams,
  params: UpgradeParams,
  hasNewLinePage: boolean,
): (() => void) | undefined {
  const onlyLine = onlyReadyLine(lines);
  if (onlyLine) return () => goOnWithOnlyLine(onlyLine, params);
  // Whoever has a line wants to upgrade it, and not to pay for a second plan.
  const isNewLineMeant = lines.items.length === 0 && !hasLine();
  return isNewLineMeant && canHaveNewLine(params, hasNewLinePage) ? () => goOnWithNewLine(params) : undefined;
}

const hasLine = () =>
  !!loginModule
    .getAccountInfo()
    ?.accounts?.some(
      ({ status, subscribers }) => status !== UserAccountStatus.CANCELLED && subscribers?.length,
    );

/** The phone that a link has named can come with a new line. */
const canHaveNewLine = ({ newDeviceSkuId, skuId }: UpgradeParams, hasNewLinePage: boolean) =>
  hasNewLinePage && !!(newDeviceSkuId || skuId);

/** One that can't upgrade now is listed: its row says why, and leads to what can be done about it. */
function onlyReadyLine({ items }: ChooseCurrentDeviceParams) {
  const [line] = items;
  const isLocked =
    line?.walStatus === WalStatus.LOCKED &&
    featureFlagsManager.getFeatureFlag("SVC_DEVICE_SELECTION_WAL_SUPPORT");
  return line && items.length === 1 && !isLocked && canGoOnAtOnce(line) ? line : undefined;
}

const NoLines = ({ onNewLine }: { onNewLine: false | (() => void) }) => (
  <Page>
    <Notice
      isCentred
      pictogram="Smartphone"
      title={text("upgradeEntry.noLines")}
      description={text("upgradeEntry.noLinesHint")}
    >
      {onNewLine ? (
        <Button label={text("upgradeEntry.withNewLine")} onPress={onNewLine} />
      ) : (
        <Button
          label={text("upgradeEntry.newPhone")}
          onPress={() => urlNavigationHandler.navigateToURI(NativeUrl.CATALOG)}
        />
      )}
    </Notice>
  </Page>
);
