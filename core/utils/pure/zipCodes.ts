/** The five digits of a ZIP code, or what is typed of them. The four of the delivery route, as in "78704-1234", are left out. */
export const asZipCode = (typed: string): string => typed.replace(/\D/g, "").slice(0, 5);

/** The same for fields that also take Canada's codes, "K1A 0B1". */
export function asPostalCode(typed: string): string {
  const text = typed.trimStart().toUpperCase();
  const isCanadian = /^[A-Z]/.test(text) && !/\d{5}/.test(text);
  return isCanadian ? text.replace(/[^A-Z\d ]/g, "").slice(0, 7) : asZipCode(text);
}

const POSTAL_CODE = /^(\d{5}|[A-Z]\d[A-Z] ?\d[A-Z]\d)$/i;

export const isPostalCode = (code: string): boolean => POSTAL_CODE.test(code.trim());
