namespace Tobrellan.Game.RedPoint;

/// <summary>
/// A red dot on a button. One without children looks at the game's data when their subject is raised; one with children is on
/// while any of them is.
/// </summary>
public class RedPointNode : Component
{
    public ERedPointEventType type;
    public SceneObject? RedPoint;
    public List<RedPointNode> childList = [];
    public RedPointNode? parentNode;

    RedPointObserver observer = new();

    public bool isNotice { get; set; }

    public override void OnCreate()
    {
        observer = new RedPointObserver();
        foreach (var child in childList)
            child.parentNode ??= this;
        DoAwake();
    }

    public virtual void DoAwake()
    {
        if (childList.Count == 0)
            RegisterObserver();
    }

    public override void OnFirstFrame()
    {
        observer.BindingNotify(Notify);
        ChangeRedpointState();
        Notify();
    }

    public override void OnDestroy()
    {
        foreach (var subject in RedPointEventUtil.GetSubjectTypeList(type))
            RedPointEventSystem.Instance.DeregisterObserver(subject, observer);
    }

    public void RegisterObserver()
    {
        foreach (var subject in RedPointEventUtil.GetSubjectTypeList(type))
            RedPointEventSystem.Instance.RegisterObserver(subject, observer);
    }

    /// <summary>Looks again. Parents are asked only as far up as something changes.</summary>
    public void Notify()
    {
        for (var node = this; node != null; node = node.parentNode.Live())
        {
            var isOn = node!.childList.Count > 0 ? node.HasNotice() : node.CheckNoticState();
            if (isOn == node.isNotice)
                return;
            node.isNotice = isOn;
            node.ChangeRedpointState();
        }
    }

    public void ReFreshNoticeState()
    {
        isNotice = HasNotice();
        ChangeRedpointState();
    }

    public virtual void ChangeRedpointState()
    {
        if (RedPoint != null)
            RedPoint!.Shown = isNotice;
    }

    public bool CheckNoticState() => RedPointEventUtil.CheckNoticState(type);

    bool HasNotice() => childList.Exists(static child => child is { isNotice: true });
}
