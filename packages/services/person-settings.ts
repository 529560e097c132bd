import axios from 'axios';
import { SEND_TIMEOUT_MS, type Environment } from '@talkvane/platform';
import type { BilingualFallbackType, StudyPlanType, TeacherType } from '@talkvane/shared-types';
import { hostsConfig } from './hosts';
import { required } from './required';

/** Changes some settings of a person. All others stay as they are. */
const saveSettings = async (environment: Environment, settings: object): Promise<unknown> => {
  const url = `${hostsConfig[environment].profileServiceUrl}/v1/persons/specific`;
  return (await axios.put(url, settings, { timeout: SEND_TIMEOUT_MS })).data;
};

class BilingualTeacherDAO {
  static async updatePreferredTeacherType(
    environment: Environment,
    personId: number,
    preferredTeacherType: TeacherType,
    fallBackLiveClassTeacherType?: BilingualFallbackType,
  ) {
    return saveSettings(environment, {
      preferredTeacherType,
      fallBackLiveClassTeacherType,
      personId,
    });
  }

  static async setOnboardingTaken(environment: Environment, personId: number) {
    return saveSettings(environment, { lcOnboardingTaken: true, personId });
  }
}

export class BilingualTeacherService {
  static async updatePreferredTeacherType(
    environment: Environment,
    personId: number,
    preferredTeacherType: TeacherType,
    fallBackLiveClassTeacherType?: BilingualFallbackType,
  ) {
    required('TeacherType is required', preferredTeacherType);
    return BilingualTeacherDAO.updatePreferredTeacherType(
      environment,
      personId,
      preferredTeacherType,
      fallBackLiveClassTeacherType,
    );
  }

  static async setOnboardingTaken(environment: Environment, personId: number) {
    return BilingualTeacherDAO.setOnboardingTaken(environment, personId);
  }
}

class StudyPlanDao {
  static async setStudyPlan(
    environment: Environment,
    personId: number,
    plan: StudyPlanType | Lowercase<StudyPlanType>,
  ) {
    return saveSettings(environment, { studyPlanType: plan.toUpperCase(), personId });
  }
}

export class StudyPlanService {
  static async setStudyPlan(
    environment: Environment,
    personId: number,
    plan: StudyPlanType | Lowercase<StudyPlanType>,
  ) {
    return StudyPlanDao.setStudyPlan(environment, personId, plan);
  }
}
