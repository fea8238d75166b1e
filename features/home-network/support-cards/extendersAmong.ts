import type { HardwareDevice, NetworkDevice } from "@quarvel/features/home-network/names";

/** Older gateways tell of no hardware: their extenders stand among the devices, without model or serial number. */
export function extendersAmong(hardware: HardwareDevice[], devices: NetworkDevice[]): HardwareDevice[] {
  if (hardware.length > 0) return hardware.filter((unit) => unit.isAirTiesExtender);
  return devices
    .filter((device) => device.isAirTiesExtender)
    .map(({ macId, name, online }) => ({
      macId,
      name,
      online,
      isRG: false,
      isAirTiesExtender: true,
      model: "",
      serialNo: "",
    }));
}
