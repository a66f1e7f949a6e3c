namespace Lanternvale.PracticeServer.Rules;

/// <summary>A visit to a summoned boss, which keeps its wounds between visits. Each visit is paid by the share of its health that it has taken.</summary>
public sealed class SummonedFight : Instance
{
    private const int Whole = 10_000, SecondsToLookAround = 3, AllGold = 50_000, AllStones = 6;
    private const uint Stone = 100002;

    private readonly Hero _hero;
    private readonly Summoning _boss;
    private readonly ulong _before, _health;

    public SummonedFight(Hero hero, Summoning boss) : base(hero.World, SummoningRules.Map)
    {
        _hero = hero;
        _boss = boss;
        _before = boss.Damage;
        _health = Row<SysMonsterVo>(boss.Told.bornBoss).hp;
        Seconds = (int)(boss.End - hero.Clock.Now);
        Waves = [new(new Pack(boss.Told.bornBoss, At: Lairs.Middle(Map)))];
    }

    private ulong Damage => Beasts is [var beast, ..] ? beast.Wounds.GetValueOrDefault(_hero) - _before : 0;
    private int Share => (int)(Damage * Whole / _health);

    protected override void OnWave()
    {
        Beasts[0].Hurt(_hero, _before);
        Every(1, () => _hero.Send(new SummonBossDamageInfoMsg_47_7 { damageRate = (ushort)((_before + Damage) * Whole / _health), awardRate = (ushort)Share }));
    }

    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) => OnLost(hero);

    protected override void OnLost(Hero hero)
    {
        SummoningRules.Close(hero, _boss);
        Linger(hero, SecondsToLookAround);
    }

    protected override void OnLeft(Hero hero)
    {
        _boss.Damage = _before + Damage;
        if (Damage == 0) return;
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_BOSSRANDOM));
        var reward = hero.Give(Gold(1 + AllGold * (long)Share / Whole), Item(Stone, 1 + AllStones * Share / Whole));
        hero.SendOnArrival(new SummonBossRoundRewardMsg_47_3 { myDamge = (uint)Damage, reward = reward });
    }
}
