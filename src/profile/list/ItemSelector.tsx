import { ListButton } from '../../tools/ListButton';
import { SectionItemButtonType, type ProfileSectionItem } from './item';
import { ListLink } from './ListLink';
import { ListSwitch } from './ListSwitch';
import { ListUser } from './ListUser';

export const ItemSelector = ({ item }: { item: ProfileSectionItem }) => {
  switch (item.type) {
    case SectionItemButtonType.Button:
      return <ListButton title={item.title} action={item.action} icon={item.icon} />;
    case SectionItemButtonType.Link:
      return <ListLink title={item.title} action={item.action} icon={item.icon} />;
    case SectionItemButtonType.Switch:
      return <ListSwitch {...item} />;
    case SectionItemButtonType.ProfileInfo:
      return (
        <ListUser
          name={item.name}
          personId={item.personId}
          memberSince={item.memberSince}
          action={item.action}
        />
      );
    default:
      return null;
  }
};
