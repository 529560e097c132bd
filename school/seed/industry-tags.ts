/** The industries that students can choose for practice. */
export const industryTags = [
  { id: 1, name: 'Tourism', active: true, published: true },
  { id: 2, name: 'Office work', active: true, published: true },
  { id: 3, name: 'Aviation', active: true, published: false },
  { id: 4, name: 'Health care', active: true, published: true },
  { id: 5, name: 'Technology', active: true, published: true },
  { id: 6, name: 'Sales', active: true, published: true },
  { id: 7, name: 'Law', active: true, published: false },
  { id: 8, name: 'Print media', active: false, published: true },
];
