using com.game.consts;
using com.game.data;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>A row that sends the player to a feature names a guide that some feature has taken, or an NPC to walk to.</summary>
internal static class Leads
{
    private static readonly (string Table, string Fields)[] Leading =
    [
        ("SysDailyActivityVo", "id"), ("SysDailyGoalVo", "direction"), ("SysGuideProduct", "guide_to[0]"), ("SysGuildListVo", "direction"), ("SysItemVo", "direction"),
    ];

    private const int Compounding = 1001, Lessons = 10006, FirstTaskLoop = 10000;

    public static IEnumerable<Problem> Check(AllTables tables) =>
        from place in Leading
        from lead in References.Named(tables, place.Table, place.Fields)
        where !Guides.Leads((int)lead.Id) && !HasItsOwnWay(place.Table, (int)lead.Id)
        where tables[nameof(SysGuideLimitVo)].GetValueOrDefault(lead.Id)?.Row is not SysGuideLimitVo { start_npc: not 0 }
        select lead.Row.Problem(lead.Field, $"guide {lead.Id} leads nowhere");

    /// <summary>The activity hub and the lists of sources know a few ways that are no guides.</summary>
    private static bool HasItsOwnWay(string table, int id) => (table, id) is
        (nameof(SysDailyActivityVo), UIGuideConst.UI_GUILD_ROBBER or UIGuideConst.UI_MTASK or >= FirstTaskLoop) or (nameof(SysGuideProduct), Compounding or Lessons);
}
