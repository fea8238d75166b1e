const POSTAL_CODE_LENGTH = 5;

/** A text that is no number as a whole. */
export const isPlaceName = (typed: string): boolean => typed.trim() !== "" && Number.isNaN(Number(typed));

export const isPostalCode = (typed: string): boolean => {
  const digits = typed.trim();
  return digits.length === POSTAL_CODE_LENGTH && /^\d+$/.test(digits);
};
