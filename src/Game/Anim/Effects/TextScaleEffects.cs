namespace Tobrellan.Game;

/// <summary>A text that grows and shrinks without end, and drifts upwards if wanted.</summary>
public partial class TextScaleEffects : Component
{
    public float m_time = 2;   // seconds
    public float m_Percentage = 0.5f;   // of the time it grows
    public float m_ScalePower = 1.5f;
    public float m_alpha = 1;   // when it is largest
    public bool IsRise;
    public float m_RiseSpeed = 50;

    Label? m_TextPrompt;
    Vector3 m_OriginalScale, m_OriginalPos;
    float m_timer;   // left of this round

    public override void OnFirstFrame()
    {
        IsRise = false;
        m_TextPrompt = Get<Label>();
        (m_OriginalScale, m_OriginalPos) = (Object.LocalScale, Object.LocalPosition);
    }

    public void Init()
    {
        Object.LocalScale = m_OriginalScale;
        if (IsRise)
            Object.LocalPosition = m_OriginalPos;
        m_timer = m_time;
    }

    public override void OnFrame()
    {
        if (m_TextPrompt.Live() is not { } text)
            return;
        if (m_timer <= 0)
        {
            Init();
            return;
        }
        var passed = (m_time - m_timer) / m_time;
        var size = (passed < m_Percentage ? passed : 1 - passed) / m_Percentage;
        Object.LocalScale = m_OriginalScale * (1 + size * (m_ScalePower - 1));
        text.Alpha = 1 + size * (m_alpha - 1);
        m_timer -= Clock.Delta;
        if (IsRise)
            Object.LocalPosition += new Vector3(0, Clock.Delta * m_RiseSpeed, 0);
    }
}
