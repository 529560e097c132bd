import { ListButton } from '../../ui';
import { SectionItemButtonType, type ProfileSectionItem } from './item';
import { ListLink } from './ListLink';
import { ListSwitch } from './ListSwitch';
import { ListUser } from './ListUser';

export const ItemSelector = ({ item }: { item: ProfileSectionItem }) => {
  switch (item.type) {
    case SectionItemButtonType.Button:
      return <ListButton {...item} />;
    case SectionItemButtonType.Link:
      return <ListLink {...item} />;
    case SectionItemButtonType.Switch:
      return <ListSwitch {...item} />;
    case SectionItemButtonType.ProfileInfo:
      return <ListUser {...item} />;
    default:
      return null;
  }
};
