namespace Tobrellan.Game;

/// <summary>Fills a row of a list with the data of an index.</summary>
public delegate void OnItemRender(int index, SceneObject item);
