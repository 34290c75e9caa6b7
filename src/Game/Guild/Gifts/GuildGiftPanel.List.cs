/*
 * Runs the row of packs and keeps the product on sale in step with the one in the middle. FillList
 * builds the rows, Turn moves by the arrows, and OnLateFrame follows dragging. All three end in
 * SnapStep, which stores centre, shows the arrows that lead somewhere and calls PurchaseSetup with
 * the product.
 */
namespace Tobrellan.Game.GuildGift;

// The carousel. The pack in its middle is the one that can be bought.
public partial class GuildGiftPanel
{
    const int Packs = 3;
    const float SingleWidth = 1620, GroupWidth = 2240;
    const float PackOffset = 560;           // of the middle one from the list's start
    const float Depth = 3360, Smallest = 0.8f;

    // From the template
    public RowList listLop = null!;
    public Fader listArrowsCas = null!;
    public Button listArrowsLeftTra = null!, listArrowsRightTra = null!;

    /// <summary>
    /// Index of the row that has snapped into the middle, or -1 while none has.
    /// </summary>
    int centre = -1;

    bool IsGroup => mode == GuildGiftMode.Purchase;

    void InitList()
    {
        listArrowsLeftTra.Click.Add(() => Turn(-1));
        listArrowsRightTra.Click.Add(() => Turn(1));
    }

    void ListStatus(bool isOn) => listLop.Object.Shown = listArrowsCas.Object.Shown = isOn;

    void FillList()
    {
        ListStatus(true);
        HideArrows();
        listLop.Object.Box!.Size = listLop.Object.Box.Size with { X = IsGroup ? GroupWidth : SingleWidth };
        if (IsGroup)
        {
            // Five rows: 0 and 4 are empty, so that the packs at 1 and 3 can stand in the middle
            // too. The list starts at 2, the middle pack.
            listLop.Fill(Packs + 2, MakePack);
            listLop.GoTo(2, PackOffset);
        }
        else
        {
            listLop.Fill(1, MakePack);
        }
        SnapStep(IsGroup ? 2 : 0);
    }

    ListRow? MakePack(int index)
    {
        var row = listLop.NewRow(!IsGroup ? "GuildGiftPanelSingle" : index is >= 1 and <= Packs ? "GuildGiftPanelGroup" : "GuildGiftPanelEmpty");
        // Row 2 shows pack 1 of the definition, and a single row shows pack 0. The empty rows must
        // not carry a GuildGiftPanelPack: then ?. skips the arguments as well, and the indices -1
        // and 3, which lie outside the list, are not looked up.
        row?.Get<GuildGiftPanelPack>()?.Refresh(GuildGiftManager.Instance.DefineGiftPlayer[IsGroup ? index - 1 : 0], GuildGiftManager.Instance.DefineGiftMember);
        return row;
    }

    void HideArrows()
    {
        centre = -1;
        Tweens.Kill(listArrowsCas);
        listArrowsCas.Alpha = 0;
        listArrowsLeftTra.Object.Shown = listArrowsRightTra.Object.Shown = false;
    }

    void SnapStep(int item)
    {
        centre = item;
        listArrowsLeftTra.Object.Shown = IsGroup && item > 1;
        listArrowsRightTra.Object.Shown = IsGroup && item is >= 1 and < Packs;
        Tweens.Kill(listArrowsCas);
        listArrowsCas.FadeTo(IsGroup ? 1 : 0, 0.5);
        // Rows 1, 2 and 3 become products 0, 1 and 2. The single row has index 0, and the clamp
        // turns its -1 into product 0.
        PurchaseSetup((GuildGiftProduct)Math.Clamp(item - 1, 0, Packs - 1));
    }

    void Turn(int way)
    {
        VoiceManager.PlayTouch(true);
        var next = Math.Clamp(centre + way, 1, Packs);
        // Puts the arrows back to transparent, so that SnapStep fades them in anew.
        HideArrows();
        listLop.GoTo(next, PackOffset);
        SnapStep(next);
    }

    public override void OnLateFrame()
    {
        if (!listLop.Object.ShownInTree)
            return;
        ListRow? nearest = null;
        for (var place = 0; listLop.ShownRow(place) is { } row; place++)
        {
            var distance = MathF.Abs(listLop.SnapDistance(row));
            if (nearest is null || distance < MathF.Abs(listLop.SnapDistance(nearest)))
                nearest = row;
            // Packs shrink with their distance from the middle: at 336 the scale is 0.9, and from
            // 672 on it stays at 0.8.
            if (row.Child("Window") is { } window)
                window.LocalScale = new Vector3(Math.Clamp(1 - (distance / Depth), Smallest, 1));
        }
        if (listLop.Scroll.Dragging)
        {
            // Clears centre once per drag. After the release no row has the index -1, so the
            // nearest one snaps even if it is the same as before.
            if (centre != -1)
                HideArrows();
        }
        else if (nearest is not null && nearest.Index != centre)
        {
            SnapStep(nearest.Index);
        }
    }
}
