namespace Tobrellan.Game;

/// <summary>An icon beside a text whose length depends on the language. Languages without a place do without it.</summary>
public class MultiLanguagePos : Component
{
    public List<Vector3> MultiLangPos = [];
    public SceneObject? moveObj;

    public void RefreshIconPosition()
    {
        var language = (int)LanguageManager.Instance.CurrentLanguage;
        Object.Shown = language < MultiLangPos.Count;
        if (Object.Shown)
            Object.LocalPosition = MultiLangPos[language];
    }
}
