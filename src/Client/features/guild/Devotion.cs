namespace com.game.module.Guild;

// What the player has done for guilds. It stays with the player, and pays for practice.
public sealed partial class GuildMode
{
    public const int UPDATE_DEVOTION = 17, UPDATE_DEVOTION_INFO = 38;

    public uint Devotion
    {
        get;
        set
        {
            field = value;
            DataUpdate(UPDATE_DEVOTION);
        }
    }

    public uint totalDevotion { get; private set; }

    /// <summary>Up to this much, the player is not pressed to spend it.</summary>
    public uint totalDevotionLimit => 200;

    public void UpdateGuildDevotionInfo(GuildDevotionInfoMsg_31_38 m)
    {
        (totalDevotion, Devotion) = (m.totalDevotion, m.devotion);
        DataUpdate(UPDATE_DEVOTION_INFO);
    }
    [Unbuilt] public void JoinGuild(uint guildId) { }
    [Unbuilt] public bool RobberIsOpen { get; set; }
    [Unbuilt] public bool IsMTaskOpened => false;
    [Unbuilt] public uint GetGuildSkillFightPoint() => 0;
}

[At(FirstConnect.GuildControl)]
public sealed partial class GuildControl : BaseControl<GuildControl>
{
    private void Fun_31_38(INetData data) => GuildMode.Instance.UpdateGuildDevotionInfo(data.Read<GuildDevotionInfoMsg_31_38>());
}
