/*
 * Offers the pictograms both as one table and under their own names.
 */
import { registryEntries } from "./icons";

export { registryEntries };

/**
 * Kept by hand: an entry added to the table gets no export of its own until it is named here.
 */
export const {
  AlphanumericOne,
  AlphanumericThree,
  AlphanumericTwo,
  BatteryCharging,
  CompassCircle,
  ConnectedHome,
  Devices,
  Download,
  ExternalSpeaker,
  GameController,
  GlobalNetwork,
  Handshake,
  HomeMapMarker,
  Integrated,
  Laptop,
  LightsOn,
  MobileTower,
  Person,
  PhonePlans,
  PinpointArea,
  Printer,
  Router,
  Smartphone,
  Smartwatch,
  Tablet,
  TV,
  VideoCamera,
  Wifi,
} = registryEntries;
