import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { PLATFORM_TOUR_VALID_LANGUAGES } from '@talkvane/shared-types';
import { dateArrayToUtc, formatLocale, type DateArray } from '@talkvane/utils';
import { asList, asRecord } from './responses';
import { hostsConfig } from './hosts';
import { path } from './path';
import { required } from './required';

/** `reservationDate` is a local time in the school's time zone. */
export type TourReservation = { reservationDate: DateArray };
export type NextPlatformTour = {
  countDownTimeInSeconds: number;
  setUpTimeInSeconds?: number;
  meetingLink: string;
};
/** `startTime` is a local time in the school's time zone. */
export type UpcomingPlatformTour = { meetingLink: string; startTime: DateArray };

/**
 * Both dates are the tour's start: `reservationDate` in the school's time zone, and `userEmailDate` in the
 * device's, for the reminder.
 */
type PlatformTourReminder = {
  contactId: string;
  languageCode: string;
  reservationDate: string;
  userEmailDate: string;
};

const reservationsUrl = (environment: Environment) =>
  `${hostsConfig[environment].profileServiceUrl}/v1/platform-tour-reservation`;

class PlatformTourDao {
  static async getReservationByContactIdAndLanguage(
    environment: Environment,
    contactId: string,
    language: string,
  ) {
    const url = reservationsUrl(environment) + path('', contactId, language);
    return asRecord((await axios.get<TourReservation>(url)).data);
  }

  static async getNextPlatformTour(environment: Environment, language: string) {
    const url = `${hostsConfig[environment].liveclassServiceUrl}/platform-tours/next`;
    const { data } = await axios.get<NextPlatformTour>(url, { params: { language } });
    return asRecord(data, 'countDownTimeInSeconds');
  }

  static async getUpcomingPlatformTours(
    environment: Environment,
    language: string,
    fromDate: Date,
    toDate: Date,
  ) {
    const day = (date: Date) => formatLocale(date, 'MMddyyyy');
    const url = `${hostsConfig[environment].liveclassServiceUrl}/platform-tours/upcoming`;
    const params = { language, fromDate: day(fromDate), toDate: day(toDate) };
    return asList((await axios.get<UpcomingPlatformTour[]>(url, { params })).data, 'startTime');
  }

  static async savePlatformTourReminder(
    environment: Environment,
    body: PlatformTourReminder,
  ): Promise<unknown> {
    return (await axios.post(reservationsUrl(environment), body)).data;
  }
}

export class PlatformTourService {
  /** Returns the start of the tour that a student has booked. */
  static async getReservationByContactIdAndLanguage(
    environment: Environment,
    timeZone: string,
    language: string,
    contactId: string,
  ) {
    required(
      `Request contactID:${contactId}, language: ${language}, timeZone: ${timeZone}`,
      contactId,
      language,
      timeZone,
    );
    const { reservationDate } = await PlatformTourDao.getReservationByContactIdAndLanguage(
      environment,
      contactId,
      language,
    );
    return dateArrayToUtc(reservationDate, timeZone);
  }

  static async getNextPlatformTour(environment: Environment, language?: string) {
    const tourLanguage = PLATFORM_TOUR_VALID_LANGUAGES.find((code) => code === language) ?? 'es';
    return PlatformTourDao.getNextPlatformTour(environment, tourLanguage);
  }

  static async getUpcomingPlatformTours(
    environment: Environment,
    fromDate: Date,
    toDate: Date,
    language: string,
  ) {
    required(
      `Request env:${environment}, language: ${language}, fromDate: ${fromDate}, toDate: ${toDate}`,
      environment,
      language,
      fromDate,
      toDate,
    );
    return PlatformTourDao.getUpcomingPlatformTours(environment, language, fromDate, toDate);
  }

  /**
   * Removes tours with the same link and the same start. The link alone isn't enough, because several tours
   * can share one.
   */
  static async getUpcomingPlatformToursWithoutDuplicates(
    environment: Environment,
    fromDate: Date,
    toDate: Date,
    language: string,
  ) {
    const tours = await PlatformTourService.getUpcomingPlatformTours(
      environment,
      fromDate,
      toDate,
      language,
    );
    return tours.filter(
      (tour, index) =>
        !tours
          .slice(0, index)
          .some(
            (earlier) =>
              earlier.meetingLink === tour.meetingLink &&
              earlier.startTime.every((part, position) => part === tour.startTime[position]),
          ),
    );
  }

  static async savePlatformTourReminder(environment: Environment, body: PlatformTourReminder) {
    return PlatformTourDao.savePlatformTourReminder(environment, body);
  }
}
