import { lazy, type ReactNode, Suspense, useState } from 'react';
import { getIsInDevMode, getStartsWithCatalogue } from '#/config/build';
import { addDeveloperMenuItem } from '#/platform/developerMenu';
import { getPreference, setPreference } from '#/platform/preferences';
import { logError } from '#/utils/crashReporting';
import { useMount } from '#/utils/hooks/useMount';

const PREFERENCE = 'componentCatalogueEnabled';

const ComponentCatalogueRoot = lazy(async () => ({
  default: (await import('#/catalogue/ComponentCatalogueRoot')).ComponentCatalogueRoot,
}));

/** In development the catalogue can take the place of the app. */
export function ComponentCatalogueWrapper({ children }: { children: ReactNode }) {
  const [isShown, setIsShown] = useState(getStartsWithCatalogue);
  useMount(() => {
    if (!getIsInDevMode()) return;
    let isOn = isShown;
    const show = (next: boolean) => {
      isOn = next;
      setIsShown(next);
    };
    getPreference(PREFERENCE)
      .then((value) => value === 'true' && show(true))
      .catch(logError);
    addDeveloperMenuItem('Toggle component catalogue', () => {
      show(!isOn);
      setPreference(PREFERENCE, String(isOn)).catch(logError);
    });
  });
  if (!isShown) return children;
  return (
    <Suspense>
      <ComponentCatalogueRoot />
    </Suspense>
  );
}
