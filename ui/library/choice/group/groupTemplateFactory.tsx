import {
  CollapsibleItemTemplate,
  type CollapsibleItemTemplateProps,
  DefaultItemTemplate,
} from "@quarvel/ui/library/choice/items";

/** The kinds of rows by the names that screens and layouts give them. */
export const groupTemplateFactory = { Accordion: CollapsibleItemTemplate, Menu: DefaultItemTemplate };

type GroupTemplateFactoryProps = { templateName?: string; props: CollapsibleItemTemplateProps };

export function GroupTemplateFactory({ templateName = "", props }: GroupTemplateFactoryProps) {
  const Template = Object.hasOwn(groupTemplateFactory, templateName)
    ? groupTemplateFactory[templateName as keyof typeof groupTemplateFactory]
    : DefaultItemTemplate;
  return <Template {...props} />;
}
