import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ContactUsForm,
  DropdownInputType,
  Icon,
  LicenseHistoryList,
  NavItem,
  NavLink,
  PageHeader,
  PageSection,
  PaginationButtons,
  PanelLayout,
  PanelSlider,
  SearchInput,
  SectionPlaceholder,
  SelectDropdownInput,
  SelectInput,
  Tabs,
  VTText,
} from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { Sample } from '../Sample';

export const group = 'Portals';
export const title = 'Parts of pages';

const countries = [
  { title: 'Brazil', value: 'br' },
  { title: 'Mexico', value: 'mx' },
];
const languages = ['English', 'Español', 'Türkçe'].map((label) => ({
  key: label,
  value: label,
  label,
}));

export const Page = () => {
  const { color } = useStyledTheme();
  const [part, setPart] = useState('Students');
  const [searches, setSearches] = useState<string[]>([]);
  const [country, setCountry] = useState('none');
  const [sent, setSent] = useState('');
  return (
    <>
      <Sample name="Header and links" style={styles.column}>
        <PageHeader pages={[{ name: 'Students' }, { name: 'Reports' }]} />
        <View role="tablist" style={styles.row}>
          {['Students', 'Licences'].map((name) => (
            <NavItem
              key={name}
              label={name}
              isActive={name === part}
              onPress={() => setPart(name)}
            />
          ))}
        </View>
        <View style={styles.row}>
          <NavLink label="Help" color={color.primary} onPress={() => setPart('none')} />
          <NavLink label="Not yet" color={color.dark3} />
        </View>
      </Sample>
      <Sample name="Sections" style={styles.column}>
        <PageSection title="Activity" subtitle="This month" headerRight={<VTText>Right</VTText>}>
          <SectionPlaceholder text="Nobody has studied yet" />
        </PageSection>
        <PageSection isLoading minHeight={160} />
        <SectionPlaceholder type="SEARCH" text="Nothing found" />
        <View style={{ backgroundColor: color.primary }}>
          <PanelLayout opacityBackground={0.5}>
            <VTText fontType="bold">A transparent background</VTText>
          </PanelLayout>
        </View>
      </Sample>
      <Sample name="Pages" style={styles.column}>
        <PaginationButtons
          prev={{ text: 'Previous', onPress: () => {} }}
          next={{ text: 'Next', onPress: () => {} }}
        />
        <PaginationButtons next={{ text: 'Next alone', onPress: () => {} }} />
        <PanelSlider size={4}>
          {(page) => <VTText fontSize={24}>{`Panel ${page + 1}`}</VTText>}
        </PanelSlider>
        <Tabs defaultActiveId="b">
          <Tabs.Tab id="a" title="Lessons">
            <VTText>Twelve lessons</VTText>
          </Tabs.Tab>
          <Tabs.Tab id="b" title="Classes">
            <VTText>Three classes</VTText>
          </Tabs.Tab>
        </Tabs>
      </Sample>
      <Sample name="Search and choose" style={styles.fields}>
        <SearchInput placeholder="Read-only" />
        <SearchInput
          disabled={false}
          placeholder="Find a student"
          onSearch={(text) => setSearches((all) => [...all, text])}
        />
        <VTText>{`Searched: ${JSON.stringify(searches)}`}</VTText>
        <SelectInput
          items={countries}
          label="Country"
          icon={<Icon name="caret-down" size={16} />}
          onChange={({ value }) => setCountry(value)}
        />
        <VTText>{`Country: ${country}`}</VTText>
        <SelectInput items={countries} label="Country" defaultItemValue="mx" loading />
        {Object.values(DropdownInputType).map((type) => (
          <SelectDropdownInput
            key={type}
            type={type}
            data={languages}
            defaultValue={languages[0]}
            onSelect={() => {}}
            width={200}
          />
        ))}
      </Sample>
      <Sample name="Licences" style={styles.fields}>
        <LicenseHistoryList
          data={[
            { name: 'Business 2025', startDate: [2024, 12, 31] },
            { name: 'Business 2024', startDate: [2023, 12, 31], endDate: [2024, 12, 30] },
          ]}
          activeLicenseName="Business 2025"
          labels={{ since: 'Since', from: 'From', to: 'to' }}
        />
      </Sample>
      <Sample name="Write to the school" style={styles.column}>
        <ContactUsForm
          name="Tessa Moore"
          email="tessa@school.example"
          labels={{
            nameLabel: 'Name',
            emailLabel: 'Email',
            messageInputPlaceholder: 'Your message',
            buttonSubmit: 'Send',
            buttonCancel: 'Cancel',
          }}
          onSubmit={setSent}
          onCancel={() => setSent('')}
        />
        <VTText>{`Sent: ${sent}`}</VTText>
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  column: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  fields: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch', maxWidth: 400 },
});
