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
