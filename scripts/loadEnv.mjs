// Whoever sets something outside means it more than the file.
import { existsSync } from 'node:fs'

if (existsSync('.env')) process.loadEnvFile()
