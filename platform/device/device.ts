import { nativeApplicationVersion } from "expo-application";
import * as Device from "expo-device";
import { Platform } from "react-native";

export const isAndroid: boolean = Platform.OS === "android";
export const isIos: boolean = Platform.OS === "ios";
export const isWeb: boolean = false;

export function appVersion(): string {
  return nativeApplicationVersion ?? "";
}

export function osVersion(): string {
  return Device.osVersion ?? "";
}

export function isTablet(): boolean {
  return Device.deviceType === Device.DeviceType.TABLET;
}

/** What the customer calls the phone. */
export function deviceName(): string {
  return Device.deviceName ?? deviceModel();
}

export function deviceMaker(): string {
  return Device.manufacturer ?? "";
}

export function deviceModel(): string {
  return Device.modelName ?? "";
}
