import { useAgeRange } from '@talkvane/hooks';
import { useLFAFlowContext } from '../flow/LFAFlowProvider';

export const useLFAAges = () => {
  const { ageRangeIds } = useLFAFlowContext();
  const { translatedAgeRangeData } = useAgeRange();
  const offered = (ageRangeIds ?? []).map(String);

  const ageRange = [...translatedAgeRangeData]
    .sort((a, b) => a.displayOrder - b.displayOrder)
    .filter(({ ageRangeId }) => offered.includes(`${ageRangeId}`))
    .map(({ ageRange: label, fromAge }) => ({
      // The server's range for adults starts at 19, but students should see 18.
      title: fromAge === 19 ? label.replace('19', '18') : label,
      value: `${fromAge}`,
    }));

  const isUnder18 = (value: string) => {
    const range = translatedAgeRangeData.find(({ fromAge }) => fromAge === Number(value));
    return !!range && range.toAge <= 18;
  };
  return { ageRange, isLoadingAgeRange: !translatedAgeRangeData.length, isUnder18 };
};
