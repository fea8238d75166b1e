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

/** What iPhones and iPads tell apps in place of the name that the customer gave them. */
const GENERAL_NAMES = ["iPhone", "iPad"];

/** What the customer calls the phone, else its model: two phones of a home are told apart by it. */
export function deviceName(): string {
  const name = Device.deviceName ?? "";
  return GENERAL_NAMES.includes(name) ? deviceModel() || name : name || deviceModel();
}

export function deviceMaker(): string {
  return Device.manufacturer ?? "";
}

export function deviceModel(): string {
  return Device.modelName ?? "";
}
