export interface DeviceParams {
  macId?: string;
  ban?: string;
  /** The internet dashboard's words for the same two. */
  deviceId?: string;
  accountNumber?: string;
}

/** These screens stand in several stacks, under several names. */
export interface DeviceScreenProps {
  route: { params?: DeviceParams };
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    DeviceDetailsPage: DeviceParams;
    EditDeviceDetailsPage: DeviceParams;
    DeviceNameAndTypeDetails: DeviceParams;
  }
}
