namespace Tobrellan.Game;

/// <summary>A panel that waits for its turn to open by itself.</summary>
public sealed class AutoOpenPanelData
{
    public AutoOpenPanelData(string panelName, UIParam? param, SceneObject? parentTrans, bool beginnerFinishClear = true)
        : this(panelName, "", param, parentTrans, beginnerFinishClear) { }

    public AutoOpenPanelData(string panelName, string folderPath, UIParam? param, SceneObject? parentTrans, bool beginnerFinishClear = true)
    {
        (PanelName, FolderPath, Param, ParentTrans) = (panelName, folderPath, param, parentTrans);
        BeginnerFinishClear = beginnerFinishClear;
    }

    public string PanelName { get; set; }

    /// <summary>Empty for the usual one.</summary>
    public string FolderPath { get; set; }

    public SceneObject? ParentTrans { get; set; }
    public UIParam? Param { get; set; }

    /// <summary>It does not outlive the beginner's guide.</summary>
    public bool BeginnerFinishClear { get; set; }
}
