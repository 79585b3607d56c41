import {THAILAND} from '../nonMotorLists';

/** Names of the fields and option lists for each address in a form, keyed by the postcode field. */
const addresses = {
  zipcode: {
    province: 'province',
    amphoe: 'amphoe',
    district: 'district',
    amphoes: ['data_amphoes', 'data_district'],
    districts: ['data_districts', 'data_sub_district'],
  },
  zipcode_new: {
    province: 'province_new',
    amphoe: 'amphoe_new',
    district: 'district_new',
    amphoes: ['data_amphoes_new'],
    districts: ['data_districts_new'],
  },
  occupation_zipcode: {
    province: 'occupation_province',
    amphoe: 'occupation_amphoe',
    district: 'occupation_district',
    amphoes: ['data_district_occ'],
    districts: ['data_sub_district_occ'],
  },
  current_zipcode: {
    province: 'current_province',
    amphoe: 'current_amphoe',
    district: 'current_district',
    amphoes: ['data_amphoes'],
    districts: ['data_districts'],
  },
  benefit_postcode: {
    province: 'benefit_province',
    amphoe: 'benefit_district',
    district: 'benefit_sub_district',
    amphoes: ['data_amphoes_personal'],
    districts: ['data_districts_personal'],
  },
};

/**
 * Code that `changeHandler` and `selectHandler` share. The app runs each handler in a sandbox, so each has to contain
 * all the code that it uses.
 */
const shared = `
  var addresses = ${JSON.stringify(addresses)};
  function options(rows, key) {
    var seen = {};
    return rows.filter(function (row) {
      var isNew = !seen[row[key]];
      seen[row[key]] = true;
      return isNew;
    }).map(function (row) {
      return Object.assign({}, row, {label: row[key], value: row[key]});
    });
  }
  function fill(patch, names, rows, key) {
    names.forEach(function (name) { patch[name] = options(rows, key); });
  }`;

/**
 * Source code of the handler for new answers in application forms. For example, it fills in the address for a
 * postcode. Options selected in a sheet have their own handler, `selectHandler`.
 */
export const changeHandler = `function (call) {${shared}
  var patch = Object.assign({}, call.obj, call.fnc.calIns);
  var address = addresses[call.ref];
  if (call.fnc.startDate) patch[call.ref] = call.fnc.startDate;
  if (call.ref === 'type_holder') {
    var titles = call.state.data_title_default || [];
    if (titles.length) patch.data_title = titles.filter(function (title) { return title.type === call.text; });
    patch.title = '';
    patch.lastname = '';
  }
  if (call.ref === 'trans_type') {
    patch.departure = call.text === 'ข้ามเขตแดน' ? 'ไทย' : '';
    patch.destination = '';
  }
  if (call.ref === 'p_region' || call.ref === 'region') {
    // Keeps the ID number from the quotation only if the first nationality that the user selects is Thai, and the
    // journey isn't abroad.
    var isAbroad = call.state.travel_type === 'ต่างประเทศ' && call.state.destination !== '${THAILAND}';
    if (call.state[call.ref] || call.text !== 'ไทย' || isAbroad) patch.id_card = '';
  }
  if (!address) return patch;
  var rows = call.postlist.filter(function (row) { return row.zipcode === call.text; });
  var first = rows[0] || {};
  patch[address.province] = first.province || '';
  patch[address.amphoe] = first.amphoe || '';
  patch[address.district] = first.district || '';
  fill(patch, address.amphoes, rows, 'amphoe');
  fill(patch, address.districts, rows.filter(function (row) { return row.amphoe === first.amphoe; }), 'district');
  return patch;
}`;

/**
 * Source code of the handler for options selected in a sheet. If the user selects a province or a district, it updates
 * the other fields of the address and their option lists.
 */
export const selectHandler = `function (ref, obj, postlist, label, value, state) {${shared}
  var patch = Object.assign({}, obj);
  Object.keys(addresses).forEach(function (zipcode) {
    var address = addresses[zipcode];
    if (ref === address.province) {
      fill(patch, address.amphoes, postlist.filter(function (row) { return row.province === label; }), 'amphoe');
      fill(patch, address.districts, [], 'district');
      patch[address.amphoe] = patch[address.district] = patch[zipcode] = '';
    }
    if (ref === address.amphoe) {
      var named = postlist.filter(function (row) { return row.amphoe === label; });
      var inside = named.filter(function (row) { return row.province === state[address.province]; });
      // Changes the province if the selected district is in another one, as some postcodes cover two provinces.
      var rows = inside.length ? inside : named;
      fill(patch, address.districts, rows, 'district');
      if (rows.length) patch[address.province] = rows[0].province;
      patch[address.district] = rows.length ? rows[0].district : '';
      patch[zipcode] = rows.length ? rows[0].zipcode : '';
    }
    if (ref === address.district) {
      var row = postlist.find(function (each) {
        return each.district === label && each.amphoe === state[address.amphoe];
      });
      if (row) patch[zipcode] = row.zipcode;
    }
  });
  return patch;
}`;

/** Source code of the handler for the search form of travel insurance. It stores dates without their time. */
export const journeyHandler = `function (call) {
  var patch = Object.assign({}, call.obj);
  if (call.ref === 'start_date') patch.start_date = call.fnc.startDate;
  if (call.ref === 'end_date') patch.end_date = call.fnc.endDate;
  return patch;
}`;
