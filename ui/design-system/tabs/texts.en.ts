export const en = { tabs: { showAll: "Show all", choose: "Choose one" } };
