import axios from 'axios';
import {
  formatActivityData,
  type ActivityContentRecord,
  type ActivitySlide,
} from '@talkvane/lesson-player';
import { asList, path } from '@talkvane/services';
import { useConfigContext } from '../../config';

/** Fetches lessons of the newer format, and converts them for the lesson player. */
export const useActivityPlayerApi = () => {
  const { config, preferredLang } = useConfigContext();

  const fetchGeneratorActivityPreview = async (id: string, language: string) => {
    const folder = config.vtActivityGeneratorPreviewUrl + path('/previews', id);
    const { data } = await axios.get<ActivityContentRecord>(`${folder}/input.json`);
    return [formatActivityData(data, language, folder)];
  };
  /**
   * `id` has the form `projectId/lessonId`. With `isPreview`, it is the id of a single activity. Returns
   * `undefined` if the lesson has no list of slides.
   */
  const fetchActivity = async (
    id: string,
    language?: string,
    isPreview = false,
  ): Promise<ActivitySlide[] | undefined> => {
    const spoken = language || preferredLang;
    if (isPreview) return fetchGeneratorActivityPreview(id, spoken);
    const [project, lesson] = id.split('/');
    if (!project || !lesson) throw new Error('ID is not valid');
    const host = config.vtActivityContentUrl;
    const { data } = await axios.get<{ slides?: ActivityContentRecord[] } | null>(
      host + path('', project, 'lessons', lesson, 'index.json'),
    );
    if (!Array.isArray(data?.slides)) return undefined;
    return asList(data.slides).map((record) =>
      formatActivityData(
        record,
        spoken,
        host + path('', `${record.projectId}`, `${record.elementId}`),
      ),
    );
  };
  return { fetchActivity };
};
