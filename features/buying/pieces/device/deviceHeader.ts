interface DeviceHeaderDetails {
  deviceName: string;
  /** Color and capacity. */
  deviceParameters: string;
}

export function getDeviceHeaderDetails(
  manufacturer = "",
  model = "",
  color = "",
  capacity = "",
): DeviceHeaderDetails {
  // Some catalogues name the maker in the model, too.
  const isNamed = !manufacturer || model.startsWith(`${manufacturer} `);
  return {
    deviceName: isNamed ? model : `${manufacturer} ${model}`,
    deviceParameters: `${color} ${color && capacity && "•"} ${capacity}`,
  };
}

/** Two product pages hand over the chosen color, one only its name. */
export const getColorName = (color: { name?: string } | string | undefined): string =>
  (typeof color === "string" ? color : color?.name) ?? "";
