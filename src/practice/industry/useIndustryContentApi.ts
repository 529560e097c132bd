import axios from 'axios';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import { mergeIndustries, type IndustryTag } from './industry-tags';

const tagType = 'INDUSTRY';

const listIn = (data: unknown) => {
  if (!Array.isArray(data)) throw new Error('The industries came in an unknown form');
  return data as IndustryTag[];
};

export const useIndustryContentApi = () => {
  const { courseServiceHost } = useConfigContext().config;
  const contactId = useLoginContext().user?.contactId;
  const fetchSelectedIndustries = async () => {
    const url = `${courseServiceHost}/person-tags?tagType=${tagType}`;
    const { data } = await axios.get(url, { params: { tagType, contactId } });
    return listIn(data).map((tag) => ({ ...tag, selected: true }));
  };
  return {
    fetchSelectedIndustries,
    /** Gives all fields of work; without the student's own list that one is fetched first. */
    fetchAvailableIndustries: async (selected?: IndustryTag[]) => {
      const own = selected ?? (await fetchSelectedIndustries());
      const { data } = await axios.get(`${courseServiceHost}/tags`, { params: { tagType } });
      return mergeIndustries(listIn(data), own);
    },
    updateSelectedIndustries: async (industries: IndustryTag[] = []) => {
      const tagNames = industries.map(({ name }) => name);
      await axios.post(`${courseServiceHost}/person-tags`, { tagNames, tagType, contactId });
    },
  };
};
