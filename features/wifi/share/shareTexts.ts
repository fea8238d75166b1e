/** The words that a QR code has for a network's security. */
const NetworkAuthenticationType = { WPA: "WPA", WEP: "WEP", NOPASS: "nopass" } as const;

const escaped = (value = "") => value.replace(/[\\;,":]/g, "\\$&");

export function getQrCodeUrl(name: string | undefined, security: string | undefined, password?: string) {
  const { WPA, WEP, NOPASS } = NetworkAuthenticationType;
  const kind = [WPA, WEP].find((word) => security?.includes(word)) ?? NOPASS;
  return `WIFI:S:${escaped(name)};T:${kind};P:${escaped(password)};H:false;`;
}

export function getWifiShareMessageToDisplay(template: string | undefined, name = "", password = "") {
  // Functions, because in a replacing text "$&" has a meaning, and a password may hold it.
  return template?.replace("[[name]]", () => name).replace("[[password]]", () => password) || undefined;
}
