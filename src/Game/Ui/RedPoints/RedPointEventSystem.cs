namespace Tobrellan.Game;

/// <summary>Whoever changes what a red dot tells of raises its subject here.</summary>
public partial class RedPointEventSystem : Singleton<RedPointEventSystem>
{
    readonly Dictionary<ESubjectType, IGameEventSubject> m_GameEvents = [];

    public void RegisterObserver(ESubjectType type, IGameEventObserver observer) => GetGameEventSubject(type).Attach(observer);

    public void DeregisterObserver(ESubjectType type, IGameEventObserver observer) => GetGameEventSubject(type).Detach(observer);

    public IGameEventSubject GetGameEventSubject(ESubjectType type)
    {
        if (!m_GameEvents.TryGetValue(type, out var subject))
            m_GameEvents[type] = subject = new RedPointEventSubject();
        return subject;
    }

    public void NotifySubject(ESubjectType type) => m_GameEvents.GetValueOrDefault(type)?.Notify();

    /// <summary>Hands something to the subject. Nobody is told.</summary>
    public void NotifySubject(ESubjectType type, object? param) => m_GameEvents.GetValueOrDefault(type)?.SetParam(param);

    /// <summary>Forgets all dots: their scene ends.</summary>
    public void Release() => m_GameEvents.Clear();
}
