import { existsSync } from 'node:fs';
import { randomBytes } from 'node:crypto';
import { listen } from './listen';
import { School } from './school';

if (existsSync('.env')) process.loadEnvFile('.env');
const port = Number(process.env.SCHOOL_PORT || 4700);
const password = process.env.SCHOOL_PASSWORD || randomBytes(6).toString('base64url');

listen(new School(password), port, process.env.DIST).then(
  () => {
    console.log(`\nTalkvane is open at http://localhost:${port}`);
    console.log(`Sign in as "maria" with the password "${password}"\n`);
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken. End what runs there, or choose another with SCHOOL_PORT.`
        : error.message,
    );
    process.exit(1);
  },
);
