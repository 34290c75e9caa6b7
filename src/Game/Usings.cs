global using System.Numerics;
global using Tobrellan.Engine;
