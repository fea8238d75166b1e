/** The named form of a component. Content from the server may name one that we do not have: then the usual one. */
export const pickVariation = <Forms extends object>(
  forms: Forms,
  name: string | undefined,
  usual: keyof Forms,
): Forms[keyof Forms] => forms[name && Object.hasOwn(forms, name) ? (name as keyof Forms) : usual];
