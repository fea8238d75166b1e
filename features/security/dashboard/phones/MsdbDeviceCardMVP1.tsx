import { IconType, SecurityStatusAlertIcon } from "@quarvel/features/security/pieces";
import { DeviceImage } from "@quarvel/features/wireless/line";
import { SlimCard } from "@quarvel/frame/pages/card-factory/slim-card";
import type { DeviceData } from "../cardData";
import { openPhone } from "../openPhone";

/** The first generation: one row for each phone. */
export const MsdbDeviceCardMVP1 = (device: DeviceData) => (
  <SlimCard
    title={device.nickname}
    description={device.status}
    descriptionIcon={
      device.iconType === IconType.NONE ? undefined : (
        <SecurityStatusAlertIcon iconType={device.iconType} height={16} width={16} />
      )
    }
    icon={<DeviceImage imageUrl={device.imageUrl} style={{ width: 56, height: 56 }} />}
    onPress={() => openPhone(device)}
  />
);
