using System.Reflection;
using com.game.consts;
using com.game.data;
using com.game.module.main;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>A row that sends the player to a feature names a guide that some feature has taken, or an NPC to walk to.</summary>
internal static class Leads
{
    private static readonly (string Table, string Fields)[] Leading =
    [
        ("SysDailyActivityVo", "id"), ("SysDailyGoalVo", "direction"), ("SysGuideProduct", "guide_to[0]"), ("SysGuildListVo", "direction"), ("SysItemVo", "direction"),
    ];

    private const int Compounding = 1001, Lessons = 10006, FirstTaskLoop = 10000;

    public static IEnumerable<Problem> Check(AllTables tables) => [.. LeadingNowhere(tables), .. NeverOngoing(tables)];

    private static IEnumerable<Problem> LeadingNowhere(AllTables tables) =>
        from place in Leading
        from lead in References.Named(tables, place.Table, place.Fields)
        where !Guides.Leads((int)lead.Id) && !HasItsOwnWay(place.Table, (int)lead.Id)
        where tables[nameof(SysGuideLimitVo)].GetValueOrDefault(lead.Id)?.Row is not SysGuideLimitVo { start_npc: not 0 }
        select lead.Row.Problem(lead.Field, $"guide {lead.Id} leads nowhere");

    /// <summary>An activity whose row follows a button of the feature bar needs one that carries its id.</summary>
    private static IEnumerable<Problem> NeverOngoing(AllTables tables)
    {
        var carried = typeof(BarButton).GetFields().Select(static button => button.GetCustomAttribute<BarAttribute>()).OfType<BarAttribute>()
            .SelectMany(static button => (int[])[button.OpenId, button.Activity]).ToHashSet();
        return from row in tables[nameof(SysDailyActivityVo)].Values
               where row.Row is SysDailyActivityVo { is_limit: 1, id: var id } && !carried.Contains(id)
               select row.Problem("is_limit", "no button of the bar tells when it is on");
    }

    /// <summary>The activity hub and the lists of sources know a few ways that are no guides.</summary>
    private static bool HasItsOwnWay(string table, int id) => (table, id) is
        (nameof(SysDailyActivityVo), UIGuideConst.UI_GUILD_ROBBER or UIGuideConst.UI_MTASK or >= FirstTaskLoop) or (nameof(SysGuideProduct), Compounding or Lessons);
}
