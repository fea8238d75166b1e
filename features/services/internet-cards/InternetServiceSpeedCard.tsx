import { AnalyticsManager } from "@quarvel/core/analytics";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import {
  selectAccountInfo,
  setNetworkDevicesForBan,
  useDeliveredList,
  withConfirmedThings,
} from "@quarvel/features/home-network/household";
import { EntryCardContent } from "@quarvel/features/speed-test/entry-card";
import { InternetServiceDefaultCard } from "./InternetServiceDefaultCard";
import type { InternetService } from "./internetService";
import { useConnectedDevicesModal } from "./useConnectedDevicesModal";

/** A service that works: its plan, the last speed test, and the devices that use it. */
export function InternetServiceSpeedCard(service: InternetService) {
  const { id, serviceType, action, cta, recentTest, devices, devicesConnected } = service;
  const dispatch = useAppDispatch();
  const { accountBan } = useAppSelector(selectAccountInfo);
  const ban = id ?? accountBan;
  const pageLoad = service.analytics?.pageLoad;

  useDeliveredList(devices, (delivered) =>
    dispatch(setNetworkDevicesForBan({ ban, devices: withConfirmedThings("cards", ban, delivered) })),
  );

  const { toggle, modalElement } = useConnectedDevicesModal({
    ban,
    // Mere words, and the list has its own: a press opens it without them, too.
    modal: service.modal ?? {},
    deviceTypes: service.deviceTypes,
    numberDeviceCountLabel: service.labels?.numberDeviceCountLabel,
    analytics: cta?.action?.analytics?.linkClick ?? undefined,
    callback: pageLoad && (() => AnalyticsManager.sendRNPageLoad(pageLoad)),
  });

  return (
    <>
      <InternetServiceDefaultCard
        {...{ id, serviceType, action, devices, devicesConnected }}
        content={service.planName}
        ctas={[cta && { ...cta, onPress: toggle }, ...(service.ctas ?? [])]}
      >
        {recentTest && (
          <EntryCardContent
            downloadValue={recentTest.downloadSpeed}
            uploadValue={recentTest.uploadSpeed}
            dateText={recentTest.date}
          />
        )}
      </InternetServiceDefaultCard>
      {modalElement}
    </>
  );
}
