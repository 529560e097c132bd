import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useLessonsQuery } from '../../lessons/useLessons';
import { useLoginContext } from '../../session';
import { fetchSignedInApp } from './fetch-signed-in-app';

/** Has the home's code and lessons on their way while the start still waits for the school. */
export const SignedInAhead = () => {
  const isSignedIn = !!useLoginContext().user;
  useEffect(() => {
    if (isSignedIn) void fetchSignedInApp();
  }, [isSignedIn]);
  useQuery({ ...useLessonsQuery(), notifyOnChangeProps: [] });
  return null;
};
