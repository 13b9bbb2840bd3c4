export type ScheduleDay = 'MON' | 'TUE' | 'WED' | 'THU' | 'FRI' | 'SAT' | 'SUN';

export type ScheduleGroup = {
  days: ScheduleDay[];
  /** "HH:MM" */
  ready_by_time: string;
  keep_battery_warm: boolean;
};

export type SmartScheduleRecord = {
  /** "HH:MM" */
  default_ready_by_time: string;
  /** The moment, with an override for one time where there is one. */
  next_ready_by_time: string;
  schedule_groups: ScheduleGroup[];
};

/** What a change of the plan sends. */
export type ScheduleChanges = {
  /** "HH:MM", for the next charge only. */
  next_ready_by_time?: string;
  /** Moves these days and leaves all others as they are. */
  new_schedule_groups?: ScheduleGroup[];
};
