/** For tests and sheets: a line that may upgrade. */
export const theo = {
  customer: "jane",
  params: {
    selectedDeviceParams: {
      subscriberNumber: "5550100143",
      ban: "004417285",
      nickName: "Theo",
      deviceDisplayName: "Lumo 10",
      make: "Lumo",
      skuId: "6110C",
      eligible: "FULLY_ELIGIBLE",
    },
  },
} as const;
