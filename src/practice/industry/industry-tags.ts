/** A field of work that a student can choose practice for. */
export type IndustryTag = {
  id: number | string;
  name: string;
  active: boolean;
  published: boolean;
  selected?: boolean;
};

export const MAX_INDUSTRIES_SELECTED = 3;

/** All tags, with the student's own in their places; those that are no longer listed come last. */
export const mergeIndustries = (all: IndustryTag[], own: IndustryTag[]) => [
  ...all.map((tag) => own.find(({ id }) => id === tag.id) ?? tag),
  ...own.filter(({ id }) => !all.some((tag) => tag.id === id)),
];

/** What can be chosen now, then what is still to come. */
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
    : tags.map((tag, place) => (place === index ? { ...tag, selected: !tag.selected } : tag));
