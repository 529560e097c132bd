import { useEffect, useState } from 'react';

const POLL_INTERVAL_MS = 60_000;
export const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/** The start of the current day. Changes at midnight if the chat stays open. */
export const useToday = () => {
  const [today, setToday] = useState(startOfToday);
  useEffect(() => {
    const timer = setInterval(() => setToday(startOfToday()), POLL_INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);
  return today;
};
