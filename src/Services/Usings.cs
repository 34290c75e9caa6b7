global using Tobrellan.Game.TobrellanApi;
global using Settings = Tobrellan.Game.Settings;
