/*
 * Holds the tools that the guild's panels share: opening, closing and loading animations, packed
 * logo numbers, player photos and small text rules. The animations stop what runs on an object
 * before they start anew, so they can be called again at any time. A logo is one int made of
 * five-bit parts, which GetLogoPassValue reads and SetLogoPassValue replaces; GetLogoRandomValue
 * builds a whole one from them. Photos may arrive late, so SetPlayerIcon marks the row with its
 * player and compares again on arrival.
 */
namespace Tobrellan.Game.GuildSystem;

// What all the guild's panels need: how they come and go, logos, photos, and a few texts
public partial class GuildManager
{
    const int FailureText = 300107;
    const int JustNow = 200508, MinutesAgo = 200509, HoursAgo = 200510, DaysAgo = 200511;
    const int Minute = 60, Hour = 3600, Day = 86400;
    const int LogoPassBits = 5;

    // Animations

    public void PanelGeneralAnimation_Open(Image? mask, Fader? canvasgroup, SceneObject? window, Action? callback)
    {
        // A tween still running from an earlier call is killed first, or it would go on writing
        // over the start values set here.
        if (mask.Live() is { } dark)
        {
            Tweens.Kill(dark);
            dark.Tint = new Color(0, 0, 0, 0);
            dark.FadeTo(0.5f, 0.3);
        }
        if (canvasgroup.Live() is { } group)
        {
            Tweens.Kill(group);
            group.Alpha = 0;
            group.FadeTo(1, 0.3);
        }
        // Without a window the method ends here and the callback does not run.
        if (window is null || window == null)
            return;
        Tweens.Kill(window);
        // The four steps take 0.1 + 0.1 + 0.08 + 0.07 = 0.35, a little longer than the fades of
        // 0.3, so the callback comes once those are done.
        window.LocalScale = new Vector3(0.8f);
        var line = Tweens.Line(window)
            .Then(window.ScaleTo(1.05f, 0.1).Ease(Ease.OutCubic))
            .Then(window.ScaleTo(0.9f, 0.1).Ease(Ease.Linear))
            .Then(window.ScaleTo(1.02f, 0.08).Ease(Ease.Linear))
            .Then(window.ScaleTo(1, 0.07).Ease(Ease.Linear));
        line.OnDone(() => callback?.Invoke());
    }

    public void PanelGeneralAnimation_Shut(Image? mask, Fader? canvasgroup, SceneObject? window, Action? callback)
    {
        if (mask.Live() is { } dark)
        {
            Tweens.Kill(dark);
            dark.FadeTo(0, 0.25);
        }
        if (canvasgroup.Live() is { } group)
        {
            Tweens.Kill(group);
            group.FadeTo(0, 0.25);
        }
        if (window is null || window == null)
            return;
        Tweens.Kill(window);
        // 0.1 + 0.2 = 0.3 against fades of 0.25: here too the window ends last and carries the
        // callback.
        Tweens.Line(window)
            .Then(window.ScaleTo(1.04f, 0.1).Ease(Ease.OutCubic))
            .Then(window.ScaleTo(0, 0.2).Ease(Ease.InCubic))
            .OnDone(() => callback?.Invoke());
    }

    /// <summary>A sign that turns while something is fetched.</summary>
    public void PanelGeneralAnimation_Load(SceneObject? tran, bool isActive)
    {
        if (tran is null || tran == null)
            return;
        tran.Shown = isActive;
        // Stopped and set upright in both cases, so that a second start does not add a turn to the
        // first or begin at a slant.
        Tweens.Kill(tran);
        tran.LocalAngles = Vector3.Zero;
        if (isActive)
            tran.TurnBy(360, 1).Ease(Ease.Linear).Loops();
    }

    public void PanelGeneralAnimation_Load(Image? img, bool isActive) => PanelGeneralAnimation_Load(img.Live()?.Object, isActive);

    /// <summary>A tip: opens sideways, moves up into place, and goes when its words, which it has already, are read.</summary>
    public void PanelGeneralAnimation_Banner(Fader? canvasGroup, bool isActive)
    {
        if (canvasGroup.Live() is not { } banner)
            return;
        if (isActive)
        {
            PassingWords.Show(banner, from: -350, banner.Object.GetBelow<Label>()?.Text ?? "");
            return;
        }
        Tweens.Kill(banner.Object);
        banner.Object.Shown = false;
    }

    // Logos

    public int GetLogoPassValue(int logoID, GuildInfoLogoElement passIndex) =>
        passIndex == GuildInfoLogoElement.None ? -1 : (logoID >> (LogoPassBits * (int)passIndex)) & GetLogoPassBase();

    public int SetLogoPassValue(int logoID, GuildInfoLogoElement passIndex, int index)
    {
        // None names no part. The answer is -1 and not the unchanged logo, so it must not be
        // passed on as a logo.
        if (passIndex == GuildInfoLogoElement.None)
            return -1;
        var shift = LogoPassBits * (int)passIndex;
        // Takes the old part out and puts the new one in, leaving the others alone. With shift 5,
        // logo 100 (3 × 32 + 4) and index 7: 100 + 224 - 96 = 228, which is 7 × 32 + 4. The index
        // has to lie between 0 and 31, or it would spill into the neighbouring parts.
        return logoID + (index << shift) - (GetLogoPassValue(logoID, passIndex) << shift);
    }

    public int GetLogoRandomValue()
    {
        var sign = Rand.Int(0, GuildLogoSignCount);
        var frame = Rand.Int(0, GuildLogoFrameCount);
        var colours = GetRandomList(GetLogoColorArray().Count, 3);
        var logo = SetLogoPassValue(SetLogoPassValue(0, GuildInfoLogoElement.Sign_Image, sign), GuildInfoLogoElement.Frame_Image, frame);
        // For a sign listed as having no colour, that part stays 0 and the first drawn colour goes
        // unused.
        if (!logoNoColorList.Contains(sign))
            logo = SetLogoPassValue(logo, GuildInfoLogoElement.Sign_Color_Have, colours[0]);
        logo = SetLogoPassValue(logo, GuildInfoLogoElement.Frame_Color_In, colours[1]);
        return SetLogoPassValue(logo, GuildInfoLogoElement.Frame_Color_Out, colours[2]);
    }

    /// <summary>So many different numbers below the range.</summary>
    public List<int> GetRandomList(int range, int count)
    {
        var list = new List<int>();
        // Repeats are drawn again: 1, 1, 0, 2 gives 1, 0, 2. The count must not exceed the number
        // of values that can be drawn, or the loop would never end.
        while (list.Count < count)
        {
            if (Rand.Int(0, range) is var drawn && !list.Contains(drawn))
                list.Add(drawn);
        }
        return list;
    }

    // Photos

    /// <summary>Rows are reused: a photo that comes late goes only where its player still is.</summary>
    public void SetPlayerIcon(SceneObject? photoNode, string? uid, string? url, int fid)
    {
        if (photoNode is null || photoNode == null)
            return;
        var slot = photoNode.Get<PlayerSlot>() ?? photoNode.Add<PlayerSlot>();
        // Written before the photo is looked for, so that a download begun earlier for this row
        // finds another player and is dropped.
        slot.Uid = uid;
        if (CommonDefine.Common.CheckAndSetPlayerLocalPhoto(photoNode, url, uid, fid))
            return;
        Global.FBPFmanager.DownLoadSinglePlayerPic(url, uid, _ =>
        {
            // Compares the player now in the row with the one the download was begun for. The icon
            // is looked up only at this point, since the row may have changed meanwhile.
            if (slot.Live()?.Uid == uid && photoNode.Child("Photo/Icon")?.Get<Image>() is { } icon)
                CommonDefine.Common.SetPlayerPhotoIsUrlDownLoadPhoto(icon, uid);
        });
    }

    // Texts

    public int GetErrorLanguageKey(int code) => otherErrorCodeDic.GetValueOrDefault(code, FailureText);

    /// <summary>
    /// The ellipsis comes on top of the limit: "abcdef" with limit 4 gives "abcd…". Null stays
    /// null.
    /// </summary>
    public string? ManagerLimitPlayerName(string? name, int limit) => name?.Length > limit ? $"{name[..limit]}…" : name;

    /// <summary>
    /// The arms are tried in order and each bound belongs to the smaller unit: 60 is just now, 61
    /// is 1 minute, 3600 is 60 minutes, 3601 is 1 hour. A time ahead of the server's clock gives a
    /// negative number and also counts as just now.
    /// </summary>
    public string GetLastTime(long sendtime) => (Global.GetServerUTcTimeStamp() - sendtime) switch
    {
        <= Minute => Text(JustNow),
        <= Hour and var passed => string.Format(Text(MinutesAgo), passed / Minute),
        <= Day and var passed => string.Format(Text(HoursAgo), passed / Hour),
        var passed => string.Format(Text(DaysAgo), passed / Day),
    };

    /// <summary>No blank at the beginning, and never two side by side.</summary>
    public char CheckInputCharSpace(string? input, int charIndex, char charAdd)
    {
        // charIndex is where the character would go, so its neighbours are the old characters at
        // charIndex - 1 and charIndex. A blank put at 1 into "a b" meets the one already there and
        // is refused by returning charNull.
        return char.IsWhiteSpace(charAdd) && (string.IsNullOrEmpty(input) || IsBlank(charIndex - 1) || IsBlank(charIndex)) ? charNull : charAdd;

        bool IsBlank(int place) => place >= 0 && place < input.Length && char.IsWhiteSpace(input[place]);
    }
}
