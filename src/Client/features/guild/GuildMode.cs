/*
 * Names posts by a word key built from their number, so position 3 reads GuildMode_Position3 and
 * each post in use needs such a word. The scores and flags here notify nobody when set, unlike
 * Devotion, which raises its own update.
 */
namespace com.game.module.Guild;

public sealed partial class GuildMode : BaseMode<GuildMode>
{
    /// <summary>The name of a post in the guild.</summary>
    public string GetPositionStr(byte position) => LanguageManager.GetWord($"GuildMode_Position{position}");

    [Unbuilt]
    public void GetGuildAnimalInfo() { }

    [Unbuilt] public void NotifyGuildIdChanged() { }

    [Unbuilt] public void GetGuildBaseInfo(uint guildId) { }

    [Unbuilt] public void RequestPrayInfo() { }

    [Unbuilt] public void GetLuckDiceInfo() { }

    [Unbuilt] public uint MTaskScore { get; set; }
    /// <summary>
    /// Shares one range with the other update codes of GuildMode, such as 17 and 38 for devotion,
    /// so a new code needs a free number.
    /// </summary>
    [Unbuilt] public const int UPDATE_CONTRIBUTION = 14;
    [Unbuilt] public uint contribution { get; set; }
    [Unbuilt] public void RequestGuildContribution() { }
    [Unbuilt] public string GetRobberStr(uint serverNpcId) => "";
    [Unbuilt] public void FightGuildRobberForTeam(uint serverNpcId) { }
    [Unbuilt] public const int UPDATE_MTASK_INFO = 30, UPDATE_MTASK_SCORE = 31;
    [Unbuilt] public bool IsMTaskMatch { get; set; }
    [Unbuilt] public int MTaskTime { get; set; }
    [Unbuilt] public ushort AnimalPrayCount { get; set; }
}
