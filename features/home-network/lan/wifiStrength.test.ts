/*
 * Takes the text of both gateway pages through parseData, rssiOf and toDbm in one go, so each row
 * checks the parsing, the search for the phone and the conversion together.
 */
import { expect, it } from "vitest";
import { parseData } from "./gatewayPages";
import { rssiOf, toDbm } from "./wifiStrength";

const PHONE = "ip=10.0.0.4,mac=aa";

// Values from -100 down are divided by ten: -655 gives -65.5 and -100 gives -10, while -99 stays.
// In the row with two lines for one MAC, the first line wins; within it the later rssi overwrites
// the earlier in the Map, and "-45=x" loses what follows its second "=".
it.each([
  { when: "in whole dBm", topology: "mac=bb,rssi=-80\nmac=aa,rssi=-99", dbm: -99 },
  { when: "in tenths", topology: "mac=aa,rssi=-655", dbm: -65.5 },
  { when: "at the first value in tenths", topology: "mac=aa,rssi=-100", dbm: -10 },
  { when: "at zero", topology: "mac=aa,rssi=0", dbm: 0 },
  {
    when: "from the first line and the last item",
    topology: "mac=aa,rssi=-1,rssi=-45=x\nmac=aa,rssi=-2",
    dbm: -45,
  },
  { when: "without a value", topology: "mac=aa,rssi=", dbm: null },
  { when: "from a word", topology: "mac=aa,rssi=good", dbm: null },
  { when: "for a phone that is not listed", clients: "ip=10.0.0.5,mac=aa", topology: "rssi=-45", dbm: null },
  { when: "for a phone without a MAC", clients: "ip=10.0.0.4", topology: "rssi=-45", dbm: null },
])("the signal is $dbm $when", ({ clients = PHONE, topology, dbm }) => {
  expect(toDbm(rssiOf("10.0.0.4", parseData(clients), parseData(topology)))).toBe(dbm);
});
