import { QUARVELConnectionState } from "@quarvel/features/home-network/names";
import { isOtherCarrier, type PhoneConnection } from "@quarvel/features/speed-test/device";
import { PUBLIC_QUARVEL_WIFI } from "@quarvel/features/speed-test/names";
import { text } from "@quarvel/features/speed-test/texts";

function textSetOf({ state, serviceName }: PhoneConnection) {
  if (state === QUARVELConnectionState.CELLULAR)
    return isOtherCarrier(serviceName) ? "cellularNonQUARVEL" : "cellularQUARVEL";
  if (state === QUARVELConnectionState.HOME_WIFI) return "wifiQUARVEL";
  return serviceName === PUBLIC_QUARVEL_WIFI ? "wifiPublicQUARVEL" : "wifiUnknownQUARVEL";
}

/** A network's name is anybody's text: it is put in as it is. */
export const withServiceName = (template: string, serviceName: string) =>
  template.replace(/\[\[(CARRIER|SSID)\]\]/, () => serviceName);

/** What a test on this connection says, and what it does not. */
export function connectionInfo(phone: PhoneConnection) {
  const set = textSetOf(phone);
  return {
    header: phone.serviceName
      ? withServiceName(text(`speedTest.connection.${set}.header`), phone.serviceName)
      : text("speedTest.connection.unnamedHeader"),
    description: text(`speedTest.connection.${set}.description`),
  };
}
