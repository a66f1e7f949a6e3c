namespace Lanternvale.PracticeServer.Rules;

/// <summary>A guild's five bosses. A manager opens a lair; when all five have fallen, the next loop begins.</summary>
public static class GuildBossRules
{
    public static readonly Refusal Shut = new(3120), OpenAlready = new(3121);
    public const uint FirstLair = MapTypeConst.GUILD_BOSS_GOLD_MAP;

    private const uint FirstBoss = 971121;
    private const byte Lairs = 5, EntriesADay = 3, Slain = 1, TimeUp = 2;
    private const int HarmForADiamond = 6000;

    public sealed class Cellar
    {
        public uint Loop = 1;

        /// <summary>The lairs that have been opened in this loop, from 1.</summary>
        public Dictionary<byte, Wounded> Bosses = [];
    }

    public static void On(Hero hero, Request_31_27 _)
    {
        if (hero.Guild()?.Record<Cellar>() is not { } cellar) return;
        TurnOver(cellar); // an older game may have missed it
        for (byte lair = 1; lair <= Lairs; lair++) hero.Send(Describe(hero, cellar, lair));
        hero.Send(new GuildBossLoopAndTimeMsg_31_33 { loop = cellar.Loop });
    }

    public static object On(Hero hero, Request_31_28 request)
    {
        var harm = hero.Guild()?.Record<Cellar>().Bosses.GetValueOrDefault(request.seqId)?.By ?? [];
        return new GuildBossRankInfoMsg_31_28
        {
            seqId = request.seqId,
            rankList = Standings.Of(harm.Keys.Select(hero.World.Find).OfType<Hero>(), one => harm[one.Id]).ConvertAll(static line => new PGuildBossRank
            {
                rank = (ushort)line.Place, roleId = line.Who.Id, name = line.Who.Name,
                level = line.Who.Level, job = line.Who.Job, vip = line.Who.Vip, damage = line.Figure,
            }),
        };
    }

    public static object On(Hero hero, Request_31_29 request)
    {
        var cellar = hero.NeedGuild(com.game.module.Guild.GuildPosition.VicePresident).Record<Cellar>();
        Need(request.seqId is >= 1 and <= Lairs, No.SuchThing);
        Need(cellar.Bosses.TryAdd(request.seqId, new()), OpenAlready);
        hero.Send(Describe(hero, cellar, request.seqId));
        return new GuildBossOpenMsg_31_29 { seqId = request.seqId };
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map - FirstLair >= Lairs) return;
        var (cellar, lair) = (hero.NeedGuild().Record<Cellar>(), (byte)(journey.Map - FirstLair + 1));
        Need(cellar.Bosses.ContainsKey(lair), Shut);
        Need(HealthLeft(cellar, lair) > 0, No.Over);
        journey.Charge(() => Entries(hero).Use());
        journey.To = new Lair(hero, cellar, lair);
    }

    private static Allowance Entries(Hero hero) => hero.Daily("guildboss", EntriesADay);

    private static uint KindOf(byte lair) => FirstBoss + lair - 1;

    private static uint HealthLeft(Cellar cellar, byte lair) => (uint)(Row<SysMonsterVo>(KindOf(lair)).hp - (cellar.Bosses.GetValueOrDefault(lair)?.Lost ?? 0));

    /// <summary>When all five have fallen, the next loop begins.</summary>
    private static void TurnOver(Cellar cellar)
    {
        if (!Enumerable.Range(1, Lairs).All(one => HealthLeft(cellar, (byte)one) == 0)) return;
        cellar.Loop++;
        cellar.Bosses = [];
    }

    private static GuildBossInfoMsg_31_27 Describe(Hero hero, Cellar cellar, byte lair) => new()
    {
        seqId = lair, isOpen = (byte)(cellar.Bosses.ContainsKey(lair) ? 1 : 0), enterTimes = (byte)Entries(hero).Used, totalEnterTimes = EntriesADay,
        bossHp = HealthLeft(cellar, lair), bossHpFull = (uint)Row<SysMonsterVo>(KindOf(lair)).hp,
    };

    private sealed class Lair(Hero fighter, Cellar cellar, byte lair) : LastingFight(fighter, FirstLair + lair - 1, KindOf(lair), cellar.Bosses[lair])
    {
        protected override void OnEntered(Hero hero) => hero.Send(new GuildBossLoopAndTimeMsg_31_33 { loop = cellar.Loop, restTime = (uint)SecondsLeft });

        protected override void OnFelled() => TurnOver(cellar);

        protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) => hero.Send(new GuildBossEndTypeMsg_31_32 { type = GuildBossRules.Slain });

        protected override void OnLost(Hero hero) => hero.Send(new GuildBossEndTypeMsg_31_32 { type = TimeUp });

        protected override void OnLeft(Hero hero)
        {
            var pay = (uint)(1 + Dealt / HarmForADiamond);
            hero.Give(BoundDiamonds(pay));
            hero.SendOnArrival(new GuildBossRewardMsg_31_31 { myDamge = (uint)Dealt, goldReward = pay, restEnterTimes = (ushort)Entries(hero).Left });
        }
    }
}
