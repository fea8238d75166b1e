export const en = { pinCode: { code: "Code of {count} characters" } };
