export const en = {
  quantity: { line: "line", lines: "lines", fewer: "One line fewer", more: "One line more" },
};
