import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { KravelConfigService } from '@talkvane/services';
import { ENVIRONMENT, useEnvironmentContext, type Environment } from './environment';

type PortalConfig = { environment: Environment; [name: string]: unknown };

/** Loads the `config.json` of a web portal, which selects the production or the staging servers. */
export const useConfig = () => {
  const [config, setConfig] = useState<PortalConfig>();
  useEffect(() => {
    fetch('/config.json')
      .then((response) => response.json())
      .then(setConfig, () => setConfig({ environment: ENVIRONMENT.PROD }));
  }, []);
  return { config };
};

export const useGetKravelConfig = () => {
  const { environment } = useEnvironmentContext();
  return useQuery({
    queryKey: ['kravelConfig'],
    queryFn: () => KravelConfigService.getKravelConfig(environment),
  });
};
