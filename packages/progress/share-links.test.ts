import { createShareableLinks } from './share-links';

const page = 'https://learn.example/c.html?src=a';

test('each network gets the page in its own form', () => {
  expect(createShareableLinks(`Done! ${encodeURIComponent(page)}`, page)).toEqual({
    twitter: `https://twitter.com/intent/tweet?text=Done! ${page}&via=Talkvane`,
    linkedin: `https://www.linkedin.com/shareArticle?url=${encodeURIComponent(page)}&source=talkvane&mini=true`,
    facebook: `https://www.facebook.com/sharer/sharer.php?u=${page}`,
    url: page,
    whatsapp: `https://wa.me/?text=Done! ${page}`,
  });
});

test('nothing is shared without a page, and a percent sign in the text does no harm', () => {
  expect(createShareableLinks('Done!', '')).toBeNull();
  expect(createShareableLinks('100 % done', page)?.whatsapp).toBe('https://wa.me/?text=100 % done');
});
