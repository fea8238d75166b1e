/*
 * Lists three short facts about each device model (screen, cameras and battery) in the language of
 * the call, keyed by the model's id.
 */
import type { AllDevicesSpecs } from "@quarvel/features/upgrade/entry";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { deviceModels } from "../shop/catalogue/devices";

export function allDevicesSpecs(call: GuestCall): AllDevicesSpecs {
  const say = speaking(call);
  const devices = deviceModels.map(({ id, screenInches, cameras, batteryMah }) => {
    const facts = [
      say(`${screenInches}-inch screen`, `pantalla de ${screenInches} pulgadas`),
      cameras === 1 ? say("1 camera", "1 cámara") : say(`${cameras} cameras`, `${cameras} cámaras`),
      `${batteryMah} mAh`,
    ];
    // A pair for `Object.fromEntries`; if two models shared an id, the later one would win.
    return [id, { facts }];
  });
  return { devices: Object.fromEntries(devices) };
}
