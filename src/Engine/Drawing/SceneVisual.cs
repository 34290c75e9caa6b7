namespace Tobrellan.Engine;

/// <summary>A picture that stands in the scene by itself and has its own layer and order: sprites, rigs, particles.</summary>
public abstract class SceneVisual : Visual
{
    int order;

    internal int LayerRank = Layers.UsualRank;

    public string Layer
    {
        get => Layers.NameOf(LayerRank);
        set
        {
            var rank = Layers.RankOf(value);
            if (rank == LayerRank)
                return;
            LayerRank = rank;
            DrawOrder.SortAgain();
        }
    }

    /// <summary>Within the layer, higher ones cover lower ones.</summary>
    public int Order
    {
        get => order;
        set
        {
            if (order == value)
                return;
            order = value;
            DrawOrder.SortAgain();
        }
    }
}
