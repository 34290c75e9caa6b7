/*
 * Shows the player's requests that hold hearts to be taken, as rows with a counter. Opening the
 * tab asks the server if there is no data or the last try failed, then FillCollection acts on the
 * loading status. A finished load rebuilds collectionAttributes from DataHeart, while later news
 * go through AddNewRequests, which adds to the list and leaves the present order alone. Both end
 * in ShowCollection.
 */
namespace Tobrellan.Game.GuildSystem;

// The hearts that others have sent for the player's last requests.
public partial class GuildChatPage
{
    const string CollectionKey = "GuildChatPage_CollectionList_RefreshList";
    const string CollectionRow = "GuildChatPageCollection";
    const int MostRequestsShown = 3;

    // From the template
    public RowList collectionScr = null!;
    public SceneObject collectionLoadTra = null!, collectionEmptyTra = null!;
    public Label collectionCountTxt = null!;

    public List<GuildChatAttributeBase> collectionAttributes = [];

    static GuildHeartServer DataHeart => Guild.DataHeart;

    /// <summary>Somebody has sent a heart.</summary>
    public void MessageCollectionReceive(GuildChatAttributeBase? value)
    {
        // While the tab is hidden nothing is lost: opening it rebuilds the list from DataHeart.
        if (CollectionIsShown)
            AddNewRequests();
    }

    /// <summary>Its hearts are taken, and it has faded.</summary>
    public void MessageCollectionRemove(GuildChatAttributeBase? value)
    {
        // The request must have lost its Show flag by now if it is still in DataHeart, or
        // AddNewRequests puts it straight back.
        if (value is not null)
            collectionAttributes.Remove(value);
        AddNewRequests();
    }

    void CollectionOn()
    {
        // Asked for before FillCollection, which has nothing to show for a status of None and only
        // logs an error. A failed load is tried again each time the tab opens.
        if (DataHeart.Status is DataLoadingStatus.None or DataLoadingStatus.Failure)
            Guild.ServerHeartDataAcquisition(false, null);
        FillCollection();
        ShowCollectionCount();
        maskCollection.Shown = false;
    }

    void CollectionOff()
    {
        Guild.PanelGeneralAnimation_Load(collectionLoadTra, false);
        maskCollection.Shown = true;
    }

    void FillCollection()
    {
        switch (DataHeart.Status)
        {
            case DataLoadingStatus.Loading:
                Guild.PanelGeneralAnimation_Load(collectionLoadTra, true);
                DataHeart.SetSuccessAction(() => this.Live()?.ShowRequests(), CollectionKey);
                DataHeart.SetFailureAction(() => this.Live()?.FailRequests(), CollectionKey);
                break;
            case DataLoadingStatus.Success:
                ShowRequests();
                break;
            case DataLoadingStatus.Failure:
                FailRequests();
                break;
            default:
                Log.Error("The guild's hearts were opened before anybody asked for them");
                break;
        }
    }

    void ShowRequests()
    {
        collectionAttributes.Clear();
        collectionAttributes.AddRange(DataHeart.AttributeList.Where(static request => request.Show));
        Guild.PanelGeneralAnimation_Load(collectionLoadTra, false);
        ShowCollection();
    }

    void FailRequests()
    {
        Guild.PanelGeneralAnimation_Load(collectionLoadTra, false);
        ShowTip(FailedTip);
    }

    void AddNewRequests()
    {
        foreach (var request in DataHeart.AttributeList)
        {
            // Each goes in at the top, so a later one in DataHeart stands above an earlier one:
            // new a and b over an old c give b, a, c.
            if (request.Show && !collectionAttributes.Contains(request))
                collectionAttributes.Insert(0, request);
        }
        ShowCollection();
    }

    void ShowCollection()
    {
        // The list itself is already up to date here; only drawing is left for when the rows can
        // be seen.
        if (!collectionScr.Object.ShownInTree)
            return;
        collectionScr.Fill(collectionAttributes.Count, index =>
        {
            var row = collectionScr.NewRow(CollectionRow);
            // Reads the list by index when the row is made, so a change to the list has to be
            // followed by ShowCollection.
            row?.Get<GuildChatPageBase>()!.Refresh(collectionAttributes[index]);
            return row;
        });
        collectionEmptyTra.Shown = collectionAttributes.Count == 0;
        ShowCollectionCount();
    }

    void ShowCollectionCount() => collectionCountTxt.Text = $"{collectionAttributes.Count}/{MostRequestsShown}";
}
