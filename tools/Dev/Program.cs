using Tobrellan.Dev;

return Verb.Run(args);
