import { pageFileOf } from './pageFiles';

const site = 'http://localhost:4000';

test.each([
  [`${site}/website/files/plan.pdf?version=2`, 'plan_7.pdf'],
  [`${site}/website/files/treatment.plan.png`, 'treatment.plan_7.png'],
  [`${site}/website/files/plan`, 'plan_7.pdf'],
  [`${site}/website/files/..%2F..%2Fsecrets.db`, '.._.._secrets_7.db'],
  [`${site}/website/files/%E6%B2%BB%E7%99%82.pdf`, '治療_7.pdf'],
])('%s is saved as %s', (address, fileName) => {
  expect(pageFileOf(address, 7)).toMatchObject({ source: address, fileName });
});

test.each([
  'hello',
  '',
  'https://elsewhere.example/plan.pdf',
  'http://elsewhere.example/plan.pdf',
  'file:///data/plan.pdf',
  'javascript:alert(1)',
  'https://localhost:4000.elsewhere.example/plan.pdf',
])('%s is not saved', (message) => {
  expect(pageFileOf(message, 7)).toBeUndefined();
});
