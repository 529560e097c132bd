import axios from 'axios';
import { asList } from '@talkvane/services';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import type {
  CourseContentType,
  ImmersionCarouselSort,
  ImmersionCourse,
} from '../immersion-course';

/** Fetches the practice activities of the given kinds, page by page. */
export const useImmersionApi = (
  pageSize = 10,
  courseContentTypes: CourseContentType[] = [],
  includedTopics: string[] = [],
  excludedTopics: string[] = [],
  filteredStatuses: string[] = ['INCOMPLETE'],
  sortBy: ImmersionCarouselSort = 'RECENT',
  extraParams: object = {},
) => {
  const { courseServiceHost } = useConfigContext().config;
  const { user } = useLoginContext();

  const params = {
    pageSize,
    filteredStatuses: filteredStatuses.join(),
    courseContentTypes: courseContentTypes.join(),
    sortBy,
    includedTopics: includedTopics.join(),
    excludedTopics: excludedTopics.join(),
    contactId: user?.contactId,
    ...extraParams,
  };
  const fetch = async (pageIndex = 1) => {
    const { data } = await axios.get<ImmersionCourse[]>(`${courseServiceHost}/courses/immersions`, {
      params: { pageIndex, ...params },
    });
    return asList(data, 'id');
  };
  return { params, fetch };
};
