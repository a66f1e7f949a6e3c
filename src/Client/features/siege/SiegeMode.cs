/*
 * Keeps the state of a siege in memory: the guilds by side, and plain values that callers set.
 * siegeList starts empty and is filled in place, so a reader must allow for a side that is absent.
 */
namespace com.game.module.Siege;

public sealed partial class SiegeMode : BaseMode<SiegeMode>
{
    /// <summary>The guilds of the siege by side: 1 holds the castle, 2 storms it.</summary>
    public readonly Dictionary<byte, PGuildSiegeSiegeInfo> siegeList = [];
    [Unbuilt] public string? guildName { get; set; }
    [Unbuilt] public const int UPDATE_SIEGE_INFO = 5;
    [Unbuilt] public byte status, campDef, campAtt;
    [Unbuilt] public uint siegeGuildID, siegeFlagHp, siegeFlageHpFull;
    [Unbuilt] public float refTime;
    [Unbuilt] public void RefreshActState() { }
    [Unbuilt] public void RefreshSiegeInfo() { }
    [Unbuilt] public bool Tips { get; set; }
    [Unbuilt] public byte gongorshou, state;
}
