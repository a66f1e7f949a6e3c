using com.game.module.Relics;
using static com.game.module.Relics.HalidomMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Relics count while they are held, and one more while it is worn. The first wakes a day after the hero first asked about it.</summary>
public static class RelicRules
{
    public const ushort FirstLantern = 1, StormLamp = 102;

    private const uint Day = 24 * 3600;

    public static readonly Refusal NotHeld = new(12101), Asleep = new(12102), Perfect = new(12103);

    public sealed class Shelf
    {
        public List<PHoly> Held = [];
        public uint Wakes;
    }

    public static void On(World _, Shelves shelves)
    {
        shelves.Sell(ItemOffset + FirstLantern, 300, Shelves.Companions);
        shelves.Sell(ItemOffset + StormLamp, 600, Shelves.Companions);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        Held(hero).Add(new() { id = FirstLantern, lvl = 2 });
        hero.Record<Shelf>().Wakes = hero.Clock.Now;
    }

    public static void On(Hero hero, RelicWon won) => Give(hero, won.Id);

    public static void On(Hero hero, Obtained obtained)
    {
        if (obtained.Kind == Obtained.Relic) Give(hero, obtained.Id);
    }

    public static object On(Hero hero, Request_121_1 _) => new HolyInfoMsg_121_1 { list = Held(hero) };

    public static object On(Hero hero, Request_121_2 request)
    {
        var (relic, before) = (NeedRelic(hero, request.id), Held(hero).Find(static held => held.isOn == 1));
        before?.isOn = 0;
        relic.isOn = 1;
        return new HolyPutonMsg_121_2 { putonId = relic.id, takeoffId = before?.id ?? 0 };
    }

    public static object On(Hero hero, Request_121_3 request)
    {
        NeedRelic(hero, request.id).isOn = 0;
        return new HolyTakeoffMsg_121_3 { takeoffId = request.id };
    }

    public static object On(Hero hero, Request_121_4 request)
    {
        hero.NeedGate(UIGuideConst.UI_HALIDOM);
        Need(request.id == FirstRelic, No.SuchThing);
        Need(!hero.HoldsRelic(FirstRelic), No.AlreadyYours);
        Need(hero.Clock.Now >= Wakes(hero), Asleep);
        Give(hero, FirstRelic);
        return new HolyActiveMsg_121_4();
    }

    public static object On(Hero hero, Request_121_5 _) => new HolyActiveTimeMsg_121_5 { time = Wakes(hero) };

    public static object On(Hero hero, Request_121_6 request)
    {
        var relic = NeedRelic(hero, request.id);
        var next = Cast(relic, 1) ?? throw Perfect;
        Need(hero.Level >= next.lvl, No.Level);
        do
        {
            hero.Pay(Gold(next.goods[1]));
            relic.lvl++;
            next = Cast(relic, 1);
        }
        while (request.type == HalidomControl.CastAll && next != null && hero.Level >= next.lvl && hero.Has(Gold(next.goods[1])));
        return new HolyCastMsg_121_6 { id = relic.id, lvl = relic.lvl };
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var relic in Held(hero))
        {
            var row = Row<SysHolyVo>(relic.id);
            sum.Add(row.att);
            if (Cast(relic, 0) is { } cast) sum.Add(cast.att);
            if (relic.isOn != 1) continue;
            if (row.using_att[1] == 1) sum.AddShare((PropertyConst)row.using_att[0], row.using_att[2]);
            else sum.Add((PropertyConst)row.using_att[0], row.using_att[2]);
        }
    }

    public static bool HoldsRelic(this Hero hero, uint id) => Held(hero).Exists(relic => relic.id == id);

    private static List<PHoly> Held(Hero hero) => hero.Record<Shelf>().Held;

    private static PHoly NeedRelic(Hero hero, uint id) => Held(hero).Find(relic => relic.id == id) ?? throw NotHeld;

    private static SysHolyCastVo? Cast(PHoly relic, int ahead) => FindRow<SysHolyCastVo>(CastKey(relic.id, relic.lvl + ahead));

    private static uint Wakes(Hero hero)
    {
        var shelf = hero.Record<Shelf>();
        hero.Clock.Shorten(ref shelf.Wakes, Day);
        return shelf.Wakes = shelf.Wakes == 0 ? hero.Clock.Now + Day : shelf.Wakes;
    }

    private static void Give(Hero hero, uint id)
    {
        if (!hero.HoldsRelic(id)) Held(hero).Add(new() { id = (ushort)id });
        hero.Send(new HolyInfoMsg_121_1 { list = Held(hero) });
    }
}
