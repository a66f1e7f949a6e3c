using com.game.module.WildBoss;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>One player's watch against the world boss. Its damage is added to the night's, and paid for however the watch ends.</summary>
public sealed class NightWatch : Instance
{
    private const int SecondsBetweenRankings = 2, ForComing = 20, DamageForOne = 5000;

    private readonly Hero _hero;
    private readonly ulong _before;

    /// <summary>What the banner will say; none for a player who gives up.</summary>
    private byte? _ending;

    public NightWatch(Hero hero) : base(hero.World, MapTypeConst.WORLD_BOSS)
    {
        _hero = hero;
        _before = hero.Record<WorldBossRules.Night>().Damage;
        Waves = [new(new Pack(MapTypeConst.WORLD_BOSS_MONSTER_ID, At: Lairs.Middle(Map)))];
    }

    private ulong Damage => (ulong)Beasts.Sum(beast => (long)beast.Wounds.GetValueOrDefault(_hero));
    private uint Earned => (uint)(ForComing + Damage / DamageForOne);

    public void Finish(byte? ending)
    {
        if (Result != null) return;
        _ending = ending;
        Lose();
    }

    protected override void OnBegun() => Every(SecondsBetweenRankings, () => _hero.Send(Standing()));

    protected override void OnCleared() => Finish(BossMode.Slain);

    protected override void OnTimeUp() => Finish(BossMode.TimeUp);

    protected override void OnLost(Hero hero)
    {
        var standing = Pay();
        hero.Send(standing);
        hero.Send(new WorldBossRewardMsg_22_5 { isQuit = _ending == null, myRank = standing.myRank, myTotalDamge = standing.myTotalDamge, expReward = Earned });
        if (_ending is { } type) hero.Send(new WorldBossEndTypeMsg_22_6 { type = type });
    }

    /// <summary>Somebody walks out, or never comes back after a lost link.</summary>
    protected override void OnLeft(Hero hero)
    {
        if (Result == null) Pay();
    }

    private WorldBossBroadcastRankMsg_22_2 Pay()
    {
        var standing = Standing();
        _hero.Give(Item(BossMode.RewardItem, Earned));
        _hero.Did(new TookPart(UIGuideConst.UI_GUIDE_WORLDBOSS));
        return standing;
    }

    private WorldBossBroadcastRankMsg_22_2 Standing()
    {
        var total = _hero.Record<WorldBossRules.Night>().Damage = _before + Damage;
        var ranking = WorldBossRules.Ranking(_hero);
        return new() { myRank = WorldBossRules.RankIn(ranking, _hero), myTotalDamge = total, myReward = Earned, rankList = [.. ranking.Take(3)] };
    }
}
