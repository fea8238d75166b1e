const successFormResponse = { statusCode: "0", successFlag: 1, statusMessage: "Success" };
const failFormResponse = {
  statusCode: "-1",
  successFlag: 0,
  statusMessage: "We're sorry please try again at a later time.",
};

/** The outcome of a change to a profile or a line, as a form response carries it. */
export function profileFormResponse(isSuccess: boolean) {
  const { statusMessage, ...status } = isSuccess ? successFormResponse : failFormResponse;
  return { ...status, optionalData: { statusMessage } };
}
