namespace Tobrellan.Engine;

/// <summary>A picture that stands in the scene by itself and has its own layer and order: sprites, rigs, particles.</summary>
public abstract class SceneVisual : Visual
{
    [Copied] int order;

    [Copied] internal int LayerRank = Layers.UsualRank;

    /// <summary>A layer or an order was chosen for it.</summary>
    [Copied] private protected bool HasOwnSorting;

    /// <summary>Lies in the order of its canvas, as UI pictures do.</summary>
    internal virtual bool FollowsCanvas => false;

    [Derived]
    public string Layer
    {
        get => Layers.NameOf(LayerRank);
        set
        {
            var rank = Layers.RankOf(value);
            if (rank == LayerRank && HasOwnSorting)
                return;
            HasOwnSorting = true;
            LayerRank = rank;
            DrawOrder.SortAgain();
        }
    }

    /// <summary>Within the layer, higher ones cover lower ones.</summary>
    [Derived]
    public int Order
    {
        get => order;
        set
        {
            if (order == value && HasOwnSorting)
                return;
            HasOwnSorting = true;
            order = value;
            DrawOrder.SortAgain();
        }
    }
}
