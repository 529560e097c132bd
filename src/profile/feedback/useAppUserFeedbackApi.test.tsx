import { renderHook, waitFor } from '@testing-library/react-native';
import axios, { AxiosError } from 'axios';
import { connectToSchool } from '../../../school/testing';
import '../../start/httpClient';
import { createAppAround } from '../../testing';
import { CategoriesType, useAppUserFeedbackApi } from './useAppUserFeedbackApi';

test('feedback that arrives after 25 seconds counts as sent', async () => {
  connectToSchool();
  const { result } = renderHook(useAppUserFeedbackApi, { wrapper: createAppAround().wrapper });
  await waitFor(() => expect(result.current).toBeTruthy());
  axios.defaults.adapter = async (config) => {
    if (config.timeout && config.timeout < 25_000) throw new AxiosError('timeout exceeded');
    return { data: { id: '1' }, status: 201, statusText: 'Created', headers: {}, config };
  };
  expect(await result.current.sendFeedback(CategoriesType.BUG, 'It hangs')).toEqual({ id: '1' });
});
