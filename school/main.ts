import { existsSync } from 'node:fs';
import { randomBytes } from 'node:crypto';
import { listen } from './listen';
import { School } from './school';

if (existsSync('.env')) process.loadEnvFile('.env');
const port = Number(process.env.SCHOOL_PORT || 4700);
const password = process.env.SCHOOL_PASSWORD || randomBytes(6).toString('base64url');

const dist = process.env.DIST || 'dist';

const onSms = (phoneNumber: string, text: string) => console.log(`SMS to ${phoneNumber}: ${text}`);

listen(new School(password, { onSms }), port, dist, { isCompressed: true }).then(
  () => {
    if (existsSync(`${dist}/web`)) console.log(`\nTalkvane is open at http://localhost:${port}`);
    console.log(`Sign in as "maria" with the password "${password}"\n`);
  },
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
