import { createShareableLinks } from './share-links';

const page = 'https://learn.example/c.html?src=a';

test('each social network gets a link in its own format', () => {
  expect(createShareableLinks(`Done! ${encodeURIComponent(page)}`, page)).toEqual({
    twitter: `https://twitter.com/intent/tweet?text=Done! ${page}&via=Talkvane`,
    linkedin: `https://www.linkedin.com/shareArticle?url=${encodeURIComponent(page)}&source=talkvane&mini=true`,
    facebook: `https://www.facebook.com/sharer/sharer.php?u=${page}`,
    url: page,
    whatsapp: `https://wa.me/?text=Done! ${page}`,
  });
});

test('without a URL there are no share links, and the text may contain a percent sign', () => {
  expect(createShareableLinks('Done!', '')).toBeNull();
  expect(createShareableLinks('100 % done', page)?.whatsapp).toBe('https://wa.me/?text=100 % done');
});
