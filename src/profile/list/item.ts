import type { GlyphName } from '../../ui';

export enum SectionItemButtonType {
  Button,
  Link,
  Switch,
  ProfileInfo,
}

/** One row of the profile's list. */
export type ProfileSectionItem = {
  title: string;
  /** Called when the student presses the row or its switch. */
  action: () => void;
} & (
  | { type: SectionItemButtonType.Button | SectionItemButtonType.Link; icon?: GlyphName }
  | { type: SectionItemButtonType.Switch; value: boolean }
  | {
      type: SectionItemButtonType.ProfileInfo;
      name: string;
      personId?: number;
      memberSince: string;
    }
);

export type ProfileSection = {
  /** The section's title. Without one, the section has no header. */
  title?: string;
  data: ProfileSectionItem[];
};
