import type {ValueMap} from '@/core/types/form';
import {completeJourneyDefaults, completeJourneyPatch, filterJourneyPlaces} from './journey';

const single = {travel_type: 'ต่างประเทศ', detail_type: 'รายเที่ยว'};
const yearly = {travel_type: 'ต่างประเทศ', detail_type: 'รายปี', start_date: '2028-02-29', end_date: '2029-02-28'};

test.each<[string, ValueMap, ValueMap, ValueMap]>([
  [
    'ends yearly cover after a year',
    {...single, start_date: '2028-02-29'},
    {detail_type: 'รายปี'},
    {end_date: '2029-02-28'},
  ],
  ['moves the end of yearly cover', yearly, {start_date: new Date(2028, 2, 1)}, {end_date: '2029-03-01'}],
  ['keeps the end that the server has set', yearly, {start_date: '2028-03-01', end_date: '2029-02-27'}, {}],
  [
    'keeps the end of yearly cover after other changes',
    {...yearly, end_date: '2029-02-27'},
    {traveler_type: 'เดี่ยว'},
    {},
  ],
  ['clears the end of yearly cover for a single journey', yearly, {detail_type: 'รายเที่ยว'}, {end_date: ''}],
  [
    'resets the traveller and the places of a journey in Thailand',
    {travel_type: 'ในประเทศ', traveler_type: 'กลุ่ม', destination: 'ไทย (Thailand)'},
    {travel_type: 'ต่างประเทศ'},
    {traveler_type: 'เดี่ยว', detail_type: 'รายเที่ยว', departure: 'ไทย (Thailand)', destination: ''},
  ],
  [
    'resets the destination and the dates of yearly cover abroad, but keeps the departure that the server has set',
    {...yearly, destination: 'ญี่ปุ่น'},
    {travel_type: 'ในประเทศ', departure: 'ภูเก็ต'},
    {traveler_type: 'เดี่ยว', detail_type: 'รายเที่ยว', destination: 'ไทย (Thailand)', end_date: ''},
  ],
  [
    'moves a return date that is before the new start',
    {...single, start_date: '2028-02-01', end_date: '2028-02-04'},
    {start_date: '2028-02-05'},
    {end_date: '2028-02-05'},
  ],
])('a change in the travel search %s', (_, before, changes, others) => {
  expect(completeJourneyPatch(before, changes)).toEqual({...changes, ...others});
});

test('default answers of the server take precedence over those of the app', () => {
  const abroad = {travel_type: 'ต่างประเทศ', traveler_type: 'เดี่ยว', detail_type: 'รายเที่ยว', departure: 'ไทย (Thailand)'};
  expect(completeJourneyDefaults(null)).toEqual({...abroad, destination: ''});
  const family = {traveler_type: 'ครอบครัว', destination: 'ลาว', departure: null};
  expect(completeJourneyDefaults(family)).toEqual({...abroad, ...family, departure: 'ไทย (Thailand)'});
});

test('offers only places for the selected type of journey, if the server distinguishes them', () => {
  const labels = (...data_location: object[]) =>
    filterJourneyPlaces({travel_type: 'ในประเทศ', data_location}).map(({label}) => label);
  expect(labels({label: 'น่าน', type: 'ในประเทศ'}, {label: 'ลาว', type: 'ต่างประเทศ'})).toEqual(['น่าน']);
  expect(labels({label: 'น่าน'}, {label: 'ลาว'})).toEqual(['น่าน', 'ลาว']);
});
