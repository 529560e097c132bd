/** An industry for which students can choose practice. */
export type IndustryTag = {
  id: number | string;
  name: string;
  active: boolean;
  published: boolean;
  selected?: boolean;
};

export const MAX_INDUSTRIES_SELECTED = 3;

/** All industries, with the student's own marked as selected. Those that are no longer offered come last. */
export const mergeIndustries = (all: IndustryTag[], own: IndustryTag[]) => [
  ...all.map((tag) => own.find(({ id }) => id === tag.id) ?? tag),
  ...own.filter(({ id }) => !all.some((tag) => tag.id === id)),
];

/** The available industries, followed by those that are coming soon. */
export const offeredIndustries = (tags: IndustryTag[]) => {
  const active = tags.filter((tag) => tag.active);
  return [
    ...active.filter(({ published }) => published),
    ...active.filter(({ published }) => !published),
  ];
};

const isFull = (tags: IndustryTag[]) =>
  tags.filter(({ selected }) => selected).length >= MAX_INDUSTRIES_SELECTED;

export const canToggle = (tags: IndustryTag[], tag: IndustryTag) =>
  tag.published && (!!tag.selected || !isFull(tags));

export const toggleIndustry = (tags: IndustryTag[], index: number) =>
  !tags[index].selected && isFull(tags)
    ? tags
    : tags.map((tag, position) => (position === index ? { ...tag, selected: !tag.selected } : tag));
