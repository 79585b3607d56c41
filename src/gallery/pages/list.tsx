/*
 * Renders a thousand generated rows in a `FlatList`, which mounts rows in batches around the
 * visible part instead of all at once.
 */
import {FlatList} from 'react-native';
import {RenderFileCampaign} from '@/components/rows/RenderFileCampaign';

/**
 * Numbering from 1 keeps the names distinct, as `keyExtractor` relies on.
 */
const files = Array.from({length: 1000}, (_, index) => ({campaign_name: `แคมเปญประกันภัยรถยนต์ ฉบับที่ ${index + 1}`}));

/** A long list, for measuring scroll performance. */
export default () => (
  <FlatList
    data={files}
    keyExtractor={(file) => file.campaign_name}
    renderItem={({item}) => <RenderFileCampaign item={item} onPress={() => {}} />}
  />
);
