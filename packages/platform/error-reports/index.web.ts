import { createElement, Fragment } from 'react';
import { sendToDeviceService } from '../device/service';
import { deliverReportsTo, reportError } from '../report';
import type { ErrorReports, ReportedUser } from './contract';

const TRAIL_LENGTH = 50;

const trail: { at: number; kind: 'touch' | 'navigation'; target: string }[] = [];
const tags: Record<string, string> = {};
const contexts: Record<string, unknown> = {};
let user: ReportedUser | null = null;

const addToTrail = (kind: (typeof trail)[number]['kind'], target: string) => {
  trail.push({ at: Date.now(), kind, target });
  if (trail.length > TRAIL_LENGTH) trail.shift();
};

/** Names a clicked element by its test id or role, not by its text, which may be personal. */
const nameOf = (target: EventTarget | null) => {
  const element = target instanceof Element ? target.closest('[data-testid], [role]') : null;
  return element?.getAttribute('data-testid') ?? element?.getAttribute('role') ?? undefined;
};

export const errorReports: ErrorReports = {
  start: ({ release, ignoredMessage }) => {
    deliverReportsTo((error, details) => {
      const message = typeof error === 'string' ? error : error.message;
      if (typeof error !== 'string' && message.includes(ignoredMessage)) return;
      const stack = typeof error === 'string' ? undefined : error.stack;
      const about = { release, environment: 'prod', tags, user, contexts, trail };
      sendToDeviceService('/reports', { message, stack, details, ...about });
    });
    const reportUncaught = (error: unknown) => {
      if (error instanceof Error) reportError(error, { uncaught: true });
    };
    window.addEventListener('error', ({ error }) => reportUncaught(error));
    window.addEventListener('unhandledrejection', ({ reason }) => reportUncaught(reason));
    window.addEventListener(
      'click',
      ({ target }) => addToTrail('touch', nameOf(target) ?? 'page'),
      true,
    );
  },
  setTag: (name, value) => {
    tags[name] = value;
  },
  setUser: (next) => {
    user = next;
  },
  setContext: (name, context) => {
    contexts[name] = context;
  },
  // No-op: only the phones' provider measures navigation.
  registerNavigationContainer: () => {},
  addScreen: (name) => addToTrail('navigation', name),
  TouchBoundary: ({ children }) => createElement(Fragment, null, children),
};
