import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useLessonsQuery } from '../../lessons/useLessons';
import { useLoginContext } from '../../session';
import { loadHome } from './load-home';
import { loadSignedInApp } from './load-signed-in-app';

/**
 * Has the home's code and lessons on their way while the start still waits for the school. Screens
 * ask again for what can't be had now.
 */
export const SignedInAhead = () => {
  const isSignedIn = !!useLoginContext().user;
  useEffect(() => {
    if (!isSignedIn) return;
    loadSignedInApp().catch(() => {});
    loadHome().catch(() => {});
  }, [isSignedIn]);
  useQuery({ ...useLessonsQuery(), notifyOnChangeProps: [] });
  return null;
};
