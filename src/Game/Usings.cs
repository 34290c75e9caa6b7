global using System.Numerics;
global using Tobrellan.Engine;
global using Tobrellan.Game.DremloCooking.Activity.InviteFriends;
global using Tobrellan.Game.DremloFile;
