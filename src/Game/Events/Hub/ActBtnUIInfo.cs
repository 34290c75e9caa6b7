namespace Tobrellan.Game;

/// <summary>The parts of a ranked event's button.</summary>
public readonly record struct ActBtnUIInfo(SceneObject ClearTrans, Label ClearTxt, Label RemainTimeTxt, Label MyRankTxt);
