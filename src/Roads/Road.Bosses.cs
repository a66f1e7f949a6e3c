using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

// For all that happens in the hub of the bosses.
public abstract partial class Road
{
    /// <summary>By the main screen's button where that shows, and then through sections and tabs.</summary>
    protected void OpenBosses(params string[] tabs)
    {
        if (MapParser.Instance.MapId == PracticeServer.Hero.Town) Click("btn_dungeonBoss");
        else Open(UIGuideConst.UI_GUIDE_RAND_EVEL);
        Opened<DungeonBossView>();
        foreach (var tab in tabs) Click(tab);
    }

    /// <summary>Waits until the boss of the map is to be seen.</summary>
    protected MonsterDisplay MeetBoss(uint kind)
    {
        Until(() => Hero.Place?.Beasts.Find(beast => beast.IsAlive && beast.Kind == kind) is { } beast && AppMap.Instance.GetMonster($"{beast.Id}") != null);
        var boss = (MonsterDisplay)AppMap.Instance.GetMonster($"{BossHere(kind).Id}")!;
        Until(() => boss.Controller != null);
        return boss;
    }

    /// <summary>The hero's last blow, dealt on the server.</summary>
    protected void FellBoss(uint kind) => Open(() => BossHere(kind).Hurt(Hero, ulong.MaxValue));

    protected Beast BossHere(uint kind) => Hero.Place!.Beasts.FindLast(beast => beast.Kind == kind)!;
}
