using com.game.module.Elf;
using static com.game.module.Elf.ElfMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>How elves come, grow and go. What has changed is pushed before the reply.</summary>
public static class ElfRules
{
    public const uint Honeydew = GoodsConst.ELF_GOODS_LVLUP, FirstBell = 482000;
    public const uint
        Sleetling = 11,
        Rimepuff = 12,
        QueenIcicle = 13,
        Cinder = 21,
        Emberkin = 22,
        BonfireBess = 23,
        Fizzle = 31,
        Thunderhare = 32,
        Mote = 41,
        Sunpetal = 42,
        Sootwing = 51,
        Nightcap = 52;

    public static readonly Refusal FullGrown = new(11002), NoSlot = new(11004);

    private const int Four = 4, MeltingChance = 6000, DewAQuality = 2;
    private const uint Pointer = 60;

    private static readonly uint[] Welcome =
    [
        Sleetling, Cinder, Mote, Rimepuff, Rimepuff, Emberkin, Emberkin, Fizzle, Sunpetal, Sootwing, Thunderhare, Thunderhare, Nightcap, QueenIcicle,
        QueenIcicle,
    ];

    /// <summary>Those of the story are won there, and nowhere else.</summary>
    private static IEnumerable<SysElfVo> Common => Rows<SysElfVo>().Where(static kind => kind.soul_id != 0);

    public static object On(Hero hero, Request_110_2 request) => new ElfStoreInfoMsg_110_2 { list = hero.Elves(), qlty = request.qlty };

    public static object On(Hero hero, Request_110_3 request)
    {
        var elf = hero.Elf(request.id);
        Need(elf.lvl < LevelCap(elf), FullGrown);
        Need(request.list is not [] && request.list.TrueForAll(static food => food is { key: Honeydew, val: > 0 and <= ushort.MaxValue }), No.SuchThing);
        var count = request.list.Sum(static food => food.val);
        hero.Pay(Item(Honeydew, count));
        Teach(hero, elf, (uint)count * Numbers(Row<SysItemVo>(Honeydew).value)[0]);
        return new ElfLvlUpMsg_110_3 { id = elf.id, lvl = elf.lvl, exp = elf.exp };
    }

    public static object On(Hero hero, Request_110_4 request)
    {
        var (elf, others) = (hero.Elf(request.id), hero.Elves(request.eatList));
        Need(others is not [] && others.TrueForAll(other => other != elf && other.elfId == elf.elfId), Flocks.Unfit);
        Need(elf.soulNum + others.Count <= elf.Kind().qlty switch { SSR => 8, SR => 4, _ => 0 }, NoSlot);
        hero.UseUp(others);
        elf.soulNum += (byte)others.Count;
        hero.TellElves(elf);
        return new ElfAdvanceMsg_110_4 { id = elf.id, soulNum = elf.soulNum };
    }

    public static object On(Hero hero, Request_110_5 request)
    {
        var elf = hero.Elf(request.id);
        Need(elf.star < TopStar, FullGrown);
        var cost = elf.Kind().add_star[elf.star - 1];
        hero.Pay(Item(cost[0], cost[1]));
        elf.star++;
        Teach(hero, elf, 0); // what it has learnt at its old cap counts now
        return new ElfUpgradeStarMsg_110_5 { id = elf.id, star = elf.star };
    }

    public static object On(Hero hero, Request_110_8 request)
    {
        var kind = Common.FirstOrDefault(kind => kind.id == request.elfId) ?? throw No.SuchThing;
        hero.Pay(Item(kind.soul_id, kind.compound_soul));
        hero.GiveElf(kind.id);
        return new ElfGenerateMsg_110_8();
    }

    public static object On(Hero hero, Request_110_10 request)
    {
        var (elf, goods) = (hero.Elf(request.elfId), hero.Goods.Carried(request.goodsId));
        var row = FindRow<SysEquipVo>(goods.goodsId);
        Need(row is { type: (int)GoodsConst.EquipType.GuardEquip, pos: >= 1 and <= EquipSlots }, No.SuchThing);
        var slot = (byte)row!.pos;
        hero.Goods.Remove(goods);
        hero.TakeOff(elf, slot);
        hero.Record<Flock>().Pieces.Add(new() { Elf = elf.id, Slot = slot, Goods = goods });
        elf.equipList.Add(new() { id = goods.goodsId, pos = slot, star = goods.star });
        hero.TellElves(elf);
        return new ElfPutonEquipMsg_110_10();
    }

    public static object On(Hero hero, Request_110_11 request)
    {
        var elf = hero.Elf(request.elfId);
        hero.NeedRoom(Item(elf.equipList.Find(piece => piece.pos == request.pos)?.id ?? throw No.SuchThing));
        hero.TakeOff(elf, request.pos);
        hero.TellElves(elf);
        return new ElfPutoffEquipMsg_110_11();
    }

    public static object On(Hero hero, Request_110_12 request)
    {
        var elves = hero.Elves(request.elfList);
        Need(elves.Count is > 0 and <= ElfDestroyView.SELECT_MAX, Flocks.Unfit);
        hero.UseUp(elves);
        hero.Give(Item(Honeydew, elves.Sum(static elf => DewAQuality * elf.Kind().qlty + elf.lvl - 1)));
        return new ElfDestroyMsg_110_12();
    }

    public static object On(Hero hero, Request_110_14 _) => new ElfEarnListMsg_110_14 { elfId = hero.Record<Flock>().Figure, list = hero.Record<Flock>().Earned };

    public static object On(Hero hero, Request_110_16 request)
    {
        var elf = hero.Elf(request.id);
        Need(request.list.TrueForAll(slot => slot.key < elf.soulNum) && request.list.DistinctBy(static slot => slot.key).Count() == request.list.Count, NoSlot);
        var filled = request.list.FindAll(static slot => slot.val != 0);
        var coming = hero.Elves(filled.ConvertAll(static slot => slot.val));
        Need(coming.TrueForAll(static soul => soul.Kind().qlty == R), Flocks.Unfit);
        Flocks.NeedSpare(coming);

        var leaving = elf.list.Where(soul => request.list.Exists(slot => slot.key == soul.pos)).Select(soul => hero.Elf(soul.id)).ToList();
        elf.list.RemoveAll(soul => leaving.Exists(gone => gone.id == soul.id));
        foreach (var soul in leaving) soul.state = Free;
        foreach (var (slot, soul) in filled.Zip(coming))
        {
            soul.state = Attached;
            elf.list.Add(new() { id = soul.id, elfId = soul.elfId, pos = slot.key, star = soul.star, lvl = soul.lvl });
        }
        hero.TellElves([elf, .. leaving, .. coming]);
        return new ElfSoulMsg_110_16 { id = elf.id, list = elf.list };
    }

    /// <summary>Without luck one elf of the same quality comes back.</summary>
    public static object On(Hero hero, Request_110_17 request)
    {
        var elves = hero.Elves(request.list);
        Need(elves.Count == Four && elves.Select(static elf => elf.Kind().qlty).Distinct().ToList() is [< SSR], Flocks.Unfit);
        hero.UseUp(elves);
        var rise = hero.Chance.Hits(MeltingChance) ? 1 : 0;
        var kind = hero.Chance.Pick(Common.Where(kind => kind.qlty == elves[0].Kind().qlty + rise).ToList()).id;
        hero.GiveElf(kind);
        hero.Send(new GoodsTreasurePopUpMsg_5_28 { type = Obtained.Elf, id = kind });
        return new ElfCombineMsg_110_17 { isSuccess = (byte)rise };
    }

    public static void On(Hero hero, Obtained gain)
    {
        if (gain.Kind == Obtained.Elf && FindRow<SysElfVo>(gain.Id) != null) hero.GiveElf(gain.Id);
    }

    public static void On(Hero hero, LevelGained gained)
    {
        if (!hero.IsInvented && gained.Level >= Row<SysGuideLimitVo>(UIGuideConst.UI_GUILD_ELF).lvl) SendWelcome(hero);
    }

    /// <summary>The veteran has no team, which would make it stronger and bring its leader along.</summary>
    public static void On(Hero hero, NewVeteran _)
    {
        SendWelcome(hero);
        hero.Give(Item(Honeydew, 60), Item(ElfTypeIDByType(Row<SysElfVo>(QueenIcicle).type), 6), Item(Row<SysElfVo>(BonfireBess).soul_id, 50));
    }

    public static void On(World _, Shelves shelves)
    {
        shelves.Sell(Honeydew, 2, Shelves.Companions);
        for (uint element = 1; ElfTypeIDByType(element) is not 0 and var star; element++) shelves.Sell(star, 10, Shelves.Companions);
        foreach (var kind in Common)
            if (kind.qlty >= SR) shelves.Sell((uint)kind.soul_id, 5u * kind.qlty, Shelves.Companions);
            else shelves.Sell((uint)kind.item_id, 20u * kind.qlty, Shelves.Companions);
        shelves.Sell(FirstBell + Pointer, 450, Shelves.Companions);
    }

    private static void SendWelcome(Hero hero)
    {
        if (hero.Record<Flock>().IsWelcomed) return;
        hero.Record<Flock>().IsWelcomed = true;
        foreach (var kind in Welcome) hero.GiveElf(kind);
    }

    /// <summary>A soul is also a line in the record of the elf that carries it.</summary>
    internal static void Teach(Hero hero, PElf elf, uint exp)
    {
        elf.exp += exp;
        for (; elf.lvl < LevelCap(elf) && Row<SysElfExpVo>(elf.lvl).exp is var need && elf.exp >= need; elf.lvl++) elf.exp -= (uint)need;
        TellGrown(hero, elf);
    }

    private static void TellGrown(Hero hero, PElf elf)
    {
        var carriers = hero.Elves().FindAll(other => other.list.Exists(soul => soul.id == elf.id));
        foreach (var soul in carriers.SelectMany(static carrier => carrier.list).Where(soul => soul.id == elf.id))
        {
            soul.star = elf.star;
            soul.lvl = elf.lvl;
        }
        hero.TellElves([elf, .. carriers]);
    }
}
