// The web view in tests: nothing to see. What jest/makerPages.ts does there, the app hears of.
import { useEffect } from 'react';
import type { WebPageProps } from '#/platform/WebPage.types';

let shown: WebPageProps | undefined;
export const getShownPage = () => shown;

export function WebPage(props: WebPageProps) {
  useEffect(() => {
    shown = props;
    return () => {
      shown = undefined;
    };
  });
  return null;
}
