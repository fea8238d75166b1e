/** Kinds of toasts after a device call. */
export const StatusCall = { SUCCESS: "success", ERROR: "error" } as const;

/**
 * Numbers, whereas the wireless refresh sends its flag as the strings "1" and "0"; the two are not
 * interchangeable in a strict comparison.
 */
export const SuccessFlag = { Success: 1, Failure: 0 } as const;

export const EventCode = {
  resumeDevice: "myQuarvel_SupportInternet_Device_Resume_Submit",
  deviceProfile: "myQuarvel_SupportInternet_Device_Profile_Submit",
  saveDeviceType: "myQuarvel_SupportInternet_Device_Save_Submit",
} as const;

export const STATUS_MESSAGE = { success: "Success", fail: "The device could not be saved" } as const;

/**
 * Fixed link details for the Save button, with the connected device's details page as the
 * destination.
 */
export const deviceEditPageAnalytics = {
  saveButtonClick: {
    linkName: "Save",
    linkPosition: "Body",
    linkDestinationUrl: "/myquarvelapp/virtual/rnsupportinternet/connecteddevicedetails",
  },
} as const;
