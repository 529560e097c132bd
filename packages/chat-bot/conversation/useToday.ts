import { useEffect, useState } from 'react';

const LOOK_MS = 60_000;
export const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/** The student's day, also for who keeps the chat open past midnight. */
export const useToday = () => {
  const [today, setToday] = useState(startOfToday);
  useEffect(() => {
    const timer = setInterval(() => setToday(startOfToday()), LOOK_MS);
    return () => clearInterval(timer);
  }, []);
  return today;
};
