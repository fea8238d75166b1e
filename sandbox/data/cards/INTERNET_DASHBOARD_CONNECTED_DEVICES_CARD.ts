/*
 * Answers with the connected devices of the asked home, or with nothing while it is out of
 * service.
 */
import type { Card } from "../../frame/pages";
import { connectedDevices, isInService } from "../internet/dashboard";
import { askedHome } from "../internet/home";

const card: Card = (call) => {
  const home = askedHome(call);
  return isInService(call, home) ? { data: connectedDevices(call, home) } : undefined;
};

export default card;
