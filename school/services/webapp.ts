import { service, studentOf } from '../service';

const root = '/lp2-kravel-webapp';

/** The web-app back end; its routes are written without the path that they all begin with. */
export const webapp = service('bearer', [`${root}/configurations`, `${root}/login`]).basePath(root);

webapp.get('/configurations', (c) =>
  c.json({
    lfaActivationMobileUIEnabled: true,
    coachMobileUIEnabled: true,
    miniLessonBetaUserEnabled: true,
    liveClassOnboardingEnabled: true,
    isPlatformTourGCEnabled: true,
    industrySpecificContentEnabled: true,
  }),
);

webapp.get('/beta-testers', (c) => {
  const { betaFeatures } = studentOf(c, c.req.query('contactId'));
  return c.json({ enabled: betaFeatures.includes(c.req.query('feature') ?? '') });
});
