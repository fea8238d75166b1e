/**
 * The store holds one account's data for each payment page. Where the customer asks for two accounts one after the
 * other, a slow answer for the first must not take the place of the second. Made once for each page, and called at
 * each press; the answer tells whether that press is still the last one.
 */
export function createLastPress() {
  let presses = 0;
  return () => {
    const press = ++presses;
    return () => press === presses;
  };
}
