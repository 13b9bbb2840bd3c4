import type { ComponentType } from 'react';

export type Breadcrumb = {
  message?: string;
  category?: string;
  data?: Record<string, any>;
  level?: 'info';
};

type Settings = {
  dsn: string;
  environment: string;
  release?: string;
  tracesSampleRate: number;
  replaysSessionSampleRate: number;
  replaysOnErrorSampleRate: number;
  ignoreErrors: string[];
  maskTexts: boolean;
  beforeBreadcrumb: (crumb: any) => any;
  beforeSend: (event: any) => any;
  beforeSendSpan: (span: any) => any;
};

type Details = {
  tags?: Record<string, any>;
  /** Names the report's transaction. */
  transaction?: string;
  data?: Record<string, unknown>;
};

export type CrashReporter = {
  start: (settings: Settings) => void;
  /** Gives the report's id. */
  captureException: (error: unknown, details?: Details) => string;
  captureMessage: (message: string, tags: Record<string, any>) => string;
  addBreadcrumb: (crumb: Breadcrumb) => void;
  setTags: (tags: Record<string, any>) => void;
  setUser: (user: Record<string, any> | null) => void;
  /** Names the traces of screens after their routes. */
  followNavigation: (ref: unknown) => void;
  wrap: <Props extends Record<string, unknown>>(
    component: ComponentType<Props>,
  ) => ComponentType<Props>;
};
