namespace Lanternvale.PracticeServer.Rules;

/// <summary>The melee: a row of kills earns titles, and each fall makes the blows harder until the next kill.</summary>
public sealed class Muddle(Hero player) : Brawl(player, MeleeMap)
{
    private const ushort BonusAFall = 10, MostBonus = 50;
    private const int LinesKept = 60;

    /// <summary>The kills in a row that each title asks for.</summary>
    private static readonly int[] Streaks = [1, 3, 10, 20, 30];

    private ushort _streak, _bonus;

    protected override int HurtAdd => _bonus * 100;

    private PvpLdRecordMsg_59_4 Today => Player.Record<MeleeRules.Day>().Record;

    protected override void OnEntered(Hero hero)
    {
        base.OnEntered(hero);
        hero.Send(new PvpLdRealRecordMsg_59_5 { roleNum = Heads, score = Today.score, kill = Today.kill, assist = Today.assist, dead = Today.dead });
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_DALUANDOU));
    }

    protected override void OnKill(Hero victim)
    {
        var title = Rows<SysTitleVo>().Where(static row => row.type == TitleConst.TYPE_LUANDOU).Select(static row => row.unikey).Order()
            .ElementAtOrDefault(Array.IndexOf(Streaks, ++_streak));
        Today.seqKill = Math.Max(Today.seqKill, _streak);
        Write(Floored, victim, PointsAKill, title);
        Show((Floored, ++Today.kill), (Score, Today.score += PointsAKill), (Bonus, _bonus = 0));
        if (title == 0) return;
        Show((Title, title));
        Player.Show(MapTypeConst.ROLE_TITLE_LIST_CHANGE_KEY, title);
    }

    protected override void OnAssist(Hero victim)
    {
        Write(Assists, victim, PointsAnAssist);
        Show((Assists, ++Today.assist), (Score, Today.score += PointsAnAssist));
    }

    protected override void OnFloored(Hero? by)
    {
        _streak = 0;
        _bonus = Math.Min((ushort)(_bonus + BonusAFall), MostBonus);
        Today.buffNum++;
        Write(Deaths, by, 0);
        Show((Deaths, ++Today.dead), (Bonus, _bonus));
    }

    protected override void OnLeft(Hero hero)
    {
        Today.time += (ushort)Elapsed;
        hero.Record<MeleeRules.Day>().RestsUntil = hero.Clock.Now + MeleeRules.RestSeconds;
        TitleRules.ShowWorn(hero);
        base.OnLeft(hero);
    }

    private void Write(byte kind, Hero? other, ushort points, uint title = 0)
    {
        Today.log.Add(new() { time = (ushort)(Today.time + Elapsed), type = kind, name = other?.Name ?? "", score = points, titleId1 = title });
        if (Today.log.Count > LinesKept) Today.log.RemoveAt(0);
    }

    private void Show(params (byte Kind, uint Value)[] changes) =>
        Player.Send(new PvpLdRecordUpdateMsg_59_6 { info = [.. changes.Select(static change => new PPvpLdUpdate { type = change.Kind, val = (ushort)change.Value })] });
}
