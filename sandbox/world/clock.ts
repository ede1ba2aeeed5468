const DAY_MS = 24 * 60 * 60 * 1000;

/** The sandbox's own idea of now. Everything in the world is dated from it when it is asked for. */
export function createClock() {
  let ahead = 0;
  const now = () => Date.now() + ahead;

  const day = (daysFromToday = 0) => (Math.floor(now() / DAY_MS) + daysFromToday) * DAY_MS;

  return {
    now,
    /** 00:00 UTC of the day that lies so many days after today. */
    day,
    /** 12:00 UTC, for dates that the app shows in the device's time zone: it is the same day in Los Angeles. */
    noon: (daysFromToday = 0) => day(daysFromToday) + DAY_MS / 2,
    /** Lets it be another time, such as "2027-03-05" or "2027-03-05T09:30Z". The clock goes on from there. */
    set: (time: string | number) => void (ahead = new Date(time).getTime() - Date.now()),
  };
}

export type Clock = ReturnType<typeof createClock>;
