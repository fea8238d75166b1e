/**
 * English words of the usage chart; `weekdays` is one string, Sunday first, with single spaces
 * between the seven names.
 */
export const en = {
  usageChart: {
    today: "Today",
    weekdays: "Sun Mon Tue Wed Thu Fri Sat",
    lastWeek: "Last 7 days",
    wholeHome: "Whole home",
    allLines: "All lines",
    allServices: "All services",
    unknownDevice: "Unknown Device",
    gateway: "Wi-fi Gateway",
    noUsage: "There’s no usage to show yet. Once your gateway reports it, you’ll see your week here.",
  },
};
