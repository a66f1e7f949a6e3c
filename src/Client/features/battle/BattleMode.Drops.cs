using System.Numerics;

namespace com.game.module.Battle;

// What the player has taken from the ground: the panels that are open let it fly to the player.
public sealed partial class BattleMode
{
    public const int UpdateGoodsPickup = 5;

    /// <summary>The keys of the drops that are to fly.</summary>
    public Queue<string> GoodsQueue { get; } = [];

    /// <summary>Where the last one lay, as the interface sees it.</summary>
    public Vector3 GoodsPos { get; set; }

    public void AddDropKey(string key)
    {
        GoodsQueue.Enqueue(key);
        DataUpdate(UpdateGoodsPickup);
    }
}
