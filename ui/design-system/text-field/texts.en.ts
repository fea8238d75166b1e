export const en = {
  textField: {
    required: "This field is required",
    placeholder: {
      firstName: "First Name",
      lastName: "Last Name",
      email: "Email Address",
      phone: "Phone Number",
      addressLine1: "Street Address Line 1",
      addressLine2: "Street Address Line 2",
      city: "City",
      state: "State",
      zip: "Zip Code",
      generic: "Text Input",
    },
    invalid: {
      firstName: "Please enter a valid first name",
      lastName: "Please enter a valid last name",
      email: "Invalid email address",
      phone: "Invalid phone number",
      addressLine1: "Invalid address",
      addressLine2: "Invalid address",
      city: "Invalid city",
      state: "Invalid state / region",
      zip: "Invalid ZIP / Postal code",
    },
  },
};
