import { type Device, isConnectedDevice } from "@quarvel/features/home-network/names";

/** "4F2A" */
export const endOfAddress = (macId: string) => macId.replace(/\W/g, "").slice(-4).toUpperCase();

interface Named {
  macId?: string;
  name?: string;
}

/** Of a home's devices that share a name, the end of each address. */
export function addressEndsOf(devices: Named[]): Map<string, string> {
  const byName = new Map<string, string[]>();
  for (const { macId, name = "" } of devices)
    if (macId) byName.set(name, [...(byName.get(name) ?? []), macId]);
  const namesakes = [...byName.values()].filter(({ length }) => length > 1).flat();
  return new Map(namesakes.map((macId) => [macId, endOfAddress(macId)]));
}

/** Notes it in their records, for the rows that show them. Their names stay as they are. */
export function tellApart(devices: Device[]): void {
  const ends = addressEndsOf(devices.filter(isConnectedDevice));
  for (const device of devices) {
    if (!isConnectedDevice(device)) continue;
    const addressEnd = ends.get(device.macId);
    if (device.addressEnd !== addressEnd) device.addressEnd = addressEnd;
  }
}

/** A row's device as a screen reader says it. */
export const spokenName = ({ name, addressEnd }: Pick<Device, "name" | "addressEnd">) =>
  [name, addressEnd].filter(Boolean).join(", ");
