import { getMappedUTMParams } from './utm-params';

const clicked = { '+clicked_branch_link': true };
const google = {
  utm_source: 'GoogleAds',
  utm_campaign: 'Unknown',
  utm_medium: 'GooglePPC_VTlfa_Android',
};
const liftoff = {
  ...clicked,
  '~advertising_partner_name': 'Liftoff',
  '~creative_name': 'blue',
  '~banner_dimensions': '320x50',
};

test.each([
  ['no link', undefined, undefined, ['direct', 'LFA', 'VTlfa_Android', undefined]],
  [
    'a link that was not clicked',
    undefined,
    { '+clicked_branch_link': false, '~campaign': 'May' },
    ['direct', 'LFA', 'VTlfa_Android', undefined],
  ],
  [
    'the link of an advertising partner',
    undefined,
    liftoff,
    ['liftoff', 'Unknown', 'programatic_VTlfa_Android', 'blue'],
  ],
  [
    'a search ad and later a link',
    google,
    liftoff,
    ['GoogleAds', 'Unknown', 'GooglePPC_VTlfa_Android', 'blue'],
  ],
  [
    "the phone maker's ads",
    undefined,
    { ...clicked, '~advertising_partner_name': 'Apple Search Ads', '~campaign': 'MX-Brand-May' },
    ['AppleAds', 'MX-Brand-May', 'Brand_VTlfa_Android', undefined],
  ],
  [
    'a link from a friend',
    undefined,
    { ...clicked, '~channel': 'mail', '~feature': 'share' },
    ['mail', 'Unknown', 'share_VTlfa_Android', undefined],
  ],
])('the UTM parameters are right for a student who came by %s', (_, stored, link, expected) => {
  const utm = getMappedUTMParams(stored, link, 'Android');
  expect([utm.utm_source, utm.utm_campaign, utm.utm_medium, utm.utm_content]).toEqual(expected);
});
