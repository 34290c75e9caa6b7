using System.Runtime.CompilerServices;

namespace Tobrellan.Game.GuildSystem;

static class GuildLines
{
    /// <summary>Shows a piece of the guild's data as far as it has come: its rows, the sign that turns meanwhile, or a notice.</summary>
    public static void ShowOn<T>(this DataLoadingAttribute<T> line, SceneObject loading, string key, Action build)
    {
        // One wish for each page, so that one of a scene that is gone does not stand in for it.
        var wish = $"{key} {RuntimeHelpers.GetHashCode(loading)}";
        switch (line.Status)
        {
            case DataLoadingStatus.Loading:
                GuildManager.Instance.PanelGeneralAnimation_Load(loading, true);
                line.SetSuccessAction(() => End(build), wish);
                line.SetFailureAction(() => End(null), wish);
                break;
            case DataLoadingStatus.Success:
                End(build);
                break;
            case DataLoadingStatus.Failure:
                GuildWords.Tip(GuildBanner.Refusal, GuildWords.Of(GuildWords.Failed));
                break;
            default:
                Log.Info($"{key}: nobody has asked for this list");
                break;
        }

        // The page dies with its scene, the data does not.
        void End(Action? then)
        {
            if (loading == null)
                return;
            GuildManager.Instance.PanelGeneralAnimation_Load(loading, false);
            then?.Invoke();
        }
    }
}
