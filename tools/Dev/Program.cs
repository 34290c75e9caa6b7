/*
 * Starts the local services, then returns the verb's result as exit code.
 */
using Tobrellan.Dev;
using Tobrellan.Services;

LocalServices.Start();
return Verb.Run(args);
