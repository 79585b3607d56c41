/*
 * Checks the exported forms in two ways. The first test pins the size of each form, which reveals
 * fields that were lost or added by a change to a shared block. The second looks for dead ends:
 * groups whose condition no answer can meet, and dropdowns without options. Both work on flat
 * lists of groups and fields, whatever the nesting in sections and rows.
 */
import type {FieldOption, FormCondition, FormDefinition, FormField} from '@/core/types/form';
import * as catalogue from '.';

/**
 * Treats every export of the catalogue as a form, so a helper exported from there would be tested
 * as one too.
 */
const forms = Object.entries(catalogue) as [name: string, form: FormDefinition][];

/**
 * Reads the first element of the definition only. Without sections, the result is an empty list.
 */
const groupsOf = ([{section = []}]: FormDefinition) => section.flatMap(({section_form}) => section_form);
/** Returns all fields of a form, including those within rows. */
const fieldsOf = (form: FormDefinition): FormField[] =>
  groupsOf(form).flatMap(({form_input}) => form_input.flatMap((field) => field.rowitems ?? field));
/**
 * A field can be marked as required directly or through its rule, and either is enough.
 */
const isRequired = ({isRequire, rule}: FormField) => isRequire || rule?.require;

test('all forms have the expected number of groups, fields and required fields', () => {
  const counts = forms.map(([name, form]) => {
    const fields = fieldsOf(form);
    // A row counts as the fields in it, not as a field itself: first and last name in one row add
    // two to the second number.
    return [name, [groupsOf(form).length, fields.length, fields.filter(isRequired).length]];
  });
  // The comparison covers the whole object, so a new form fails until it has an entry here. The
  // numbers stand for groups, fields and required fields, in that order.
  expect(Object.fromEntries(counts)).toEqual({
    FORM_DEFAULT: [5, 33, 23],
    FORM_DEFAULT_TRANS: [6, 36, 21],
    FORM_HEALTH: [82, 118, 102],
    FORM_HEALTH_DEFAULT: [8, 38, 28],
    FORM_HEALTH_LMG: [39, 76, 61],
    FORM_HEALTH_MTI: [21, 69, 43],
    FORM_HEALTH_MTI3: [143, 198, 172],
    FORM_HEALTH_NKI: [36, 86, 60],
    FORM_HEALTH_TMW: [38, 78, 63],
    FORM_HEALTH_VIB: [47, 79, 68],
    FORM_HOME_ABI: [45, 112, 96],
    FORM_HOME_ABI_SME: [23, 111, 95],
    FORM_HOME_BKI: [17, 65, 48],
    FORM_HOME_BKI_SME: [16, 70, 48],
    FORM_HOME_CHUBB: [17, 59, 42],
    FORM_HOME_DEFAULT: [12, 48, 33],
    FORM_HOME_DEV: [16, 65, 48],
    FORM_HOME_MSIG: [16, 70, 42],
    FORM_HOME_TMW: [19, 59, 45],
    FORM_PA_ABI: [16, 60, 39],
    FORM_PA_ANC: [15, 52, 39],
    FORM_PA_AXA: [9, 55, 40],
    FORM_PA_BKI: [15, 51, 37],
    FORM_PA_CHUBB: [10, 58, 30],
    FORM_PA_DEFAULT: [12, 50, 39],
    FORM_PA_JP: [23, 80, 62],
    FORM_PA_KPI: [16, 52, 35],
    FORM_PA_LMG: [34, 87, 64],
    FORM_PA_MSIG: [13, 45, 34],
    FORM_PA_MTI: [30, 78, 54],
    FORM_PA_SJNK: [17, 61, 36],
    FORM_PA_SMD: [26, 89, 60],
    FORM_PA_TIP: [22, 75, 55],
    FORM_PA_TMW: [33, 102, 71],
    FORM_PA_TPB: [20, 55, 44],
    FORM_PA_VIB_1: [30, 101, 71],
    FORM_PA_VIB_2: [22, 70, 52],
    FORM_SEARCH_HEALTH: [1, 4, 4],
    FORM_SEARCH_HOME: [1, 4, 4],
    FORM_SEARCH_MISCELL: [2, 4, 4],
    FORM_SEARCH_PA: [1, 5, 5],
    FORM_SEARCH_TRAVEL: [5, 35, 35],
    FORM_TRANS_BKI: [38, 90, 73],
    FORM_TRANS_NSI: [24, 66, 54],
    FORM_TRAVEL_AXA: [17, 34, 34],
    FORM_TRAVEL_AXA_OUTBOUND: [6, 35, 24],
    FORM_TRAVEL_DEFAULT: [11, 49, 38],
    form_key_health: [8, 35, 23],
    form_key_home: [10, 45, 29],
    form_key_miscell: [4, 19, 18],
    form_key_pa: [9, 44, 26],
  });
});

/** Refs whose values can come from the screen or the job's data, so that a form needs no field for them. */
const given = new Set([
  'show',
  'old_address',
  'type_holder',
  'type_insure',
  'travel_type',
  'plan_select',
  'isTeleSompo',
  'benefit_type',
  'chack_age',
]);

test.each(forms)('the form %s can be completed', (_, form) => {
  const fields = fieldsOf(form);
  const isAnswerable = ({ref, value}: FormCondition) => {
    const asked = fields.filter((field) => field.ref === ref);
    // A ref in `given` passes with or without a field in the form, so this test wouldn't notice if
    // the field for `benefit_type` were removed. Any other ref without a field fails.
    if (!asked.length || given.has(ref)) return given.has(ref);
    // These two are conditions on the answer in general rather than values to look for among the
    // options.
    if (value === 'NOT_NULL' || value === 'NOT_EQUAL') return true;
    // Only radio fields carry their options as a list here. For other types, the existence of the
    // field is enough. If several fields share the ref, one that offers the value suffices.
    return asked.some(
      ({type, data}) => type !== 'RADIO' || (data as FieldOption[]).some((option) => option.value === value),
    );
  };
  const conditions = groupsOf(form).map(({form_condition, form_rule}) => form_condition ?? form_rule);
  // Has to come before the next check, which relies on each group having a list. An empty list is
  // fine and leaves nothing to check.
  expect(conditions).not.toContain(undefined);
  // Compares with an empty list rather than a count, so that a failure prints the conditions
  // concerned.
  expect(conditions.flatMap((list) => list!.filter((condition) => !isAnswerable(condition)))).toEqual([]);

  // As the user can't choose anything in a locked dropdown, it may lack options.
  const isLocked = ({inputProp, rule}: FormField) => inputProp?.editable === false || rule?.editable === false;
  const isDead = (field: FormField) => field.type === 'DROPDOWN' && !field.data && !field.dataName && !isLocked(field);
  expect(fields.filter(isDead).map(({ref}) => ref)).toEqual([]);
});
