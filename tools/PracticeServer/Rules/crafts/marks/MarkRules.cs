namespace Lanternvale.PracticeServer.Rules;

/// <summary>One summoning a day is free. Of ten, the last mark stays and the others become mark soul.</summary>
public static class MarkRules
{
    private const int
        SoulOfAMark = 10,
        SoulALevel = 20,
        Holes = 6,
        TopLevel = 10,
        Ten = 10;
    private static readonly Refusal TooLittleSoul = new(1404);

    /// <summary>What each mark gives at each level, from mark 1 on.</summary>
    private static readonly (PropertyConst Attribute, int Amount)[] Gifts =
        [(PropertyConst.hp, 100), (PropertyConst.att_max, 8), (PropertyConst.def_p, 8), (PropertyConst.def_m, 8)];

    public sealed class Marks
    {
        public List<PEquipMark> Waiting = [];
        public uint Soul;
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Marks>().Soul = 300;
        hero.Outfit[0].marks = [new() { pos = 1, markId = 2, lvl = 3 }];
    }

    public static object On(Hero hero, Request_14_13 _)
    {
        ChangeSoul(hero, 0);
        return new SmeltMarksMsg_14_13 { remainTime = FreeLeft(hero), price = NextPrice(hero), marks = hero.Record<Marks>().Waiting };
    }

    public static object On(Hero hero, Request_14_14 request) =>
        new SmeltCallMarkMsg_14_14 { id = request.id, markId = Summon(hero, request.id, 1), remainTime = FreeLeft(hero), price = NextPrice(hero) };

    public static object On(Hero hero, Request_14_30 request) => new SmeltCallMarkTenMsg_14_30
    {
        id = request.id, markId = Summon(hero, request.id, Ten), remainTime = FreeLeft(hero), price = NextPrice(hero), time = Ten, markSoul = (Ten - 1) * SoulOfAMark,
    };

    public static object On(Hero hero, Request_14_15 request)
    {
        Take(hero, request.id);
        ChangeSoul(hero, SoulOfAMark);
        return new SmeltRecycleMarkMsg_14_15 { id = request.id };
    }

    /// <summary>The hole keeps its level when its mark is exchanged.</summary>
    public static object On(Hero hero, Request_14_16 request)
    {
        var place = hero.WearingPiece(request.id).Place;
        Need(request.pos is >= 1 and <= Holes, No.SuchThing);
        hero.NeedGate(UIGuideConst.UI_GUIDE_MARK + request.pos);
        var mark = Take(hero, request.id);
        if (place.marks.Find(set => set.pos == request.pos) is { } hole) hole.markId = mark;
        else place.marks.Add(new() { pos = request.pos, markId = mark, lvl = 1 });
        return hero.Changed(place, new SmeltInlayMarkMsg_14_16 { id = request.id });
    }

    public static object On(Hero hero, Request_14_17 request)
    {
        var place = hero.WearingPiece(request.id).Place;
        var mark = place.marks.Find(set => set.pos == request.pos) ?? throw No.SuchThing;
        Need(mark.lvl < TopLevel, WorkshopRules.AtTheTop);
        Need(hero.Record<Marks>().Soul >= SoulALevel * mark.lvl, TooLittleSoul);
        ChangeSoul(hero, -SoulALevel * mark.lvl++);
        return hero.Changed(place, new SmeltUpgradeMarkMsg_14_17());
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var mark in hero.Dressed.SelectMany(static worn => worn.Place.marks))
            sum.Add(Gifts[mark.markId - 1].Attribute, Gifts[mark.markId - 1].Amount * mark.lvl);
    }

    private static ushort Summon(Hero hero, uint piece, int times)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_MARK);
        hero.WearingPiece(piece);
        if (times == 1 && FreeLeft(hero) > 0) hero.Daily("marks", 1).Use();
        else hero.Pay(hero.BoundFirst(Price * times));
        var waiting = hero.Record<Marks>().Waiting;
        ChangeSoul(hero, SoulOfAMark * (times - 1 + waiting.RemoveAll(mark => mark.equipId == piece)));
        waiting.Add(new() { equipId = piece, markId = (ushort)(hero.Chance.Next(Gifts.Length) + 1) });
        return waiting[^1].markId;
    }

    private static ushort Take(Hero hero, uint piece)
    {
        var mark = hero.Record<Marks>().Waiting.Find(mark => mark.equipId == piece) ?? throw No.SuchThing;
        hero.Record<Marks>().Waiting.Remove(mark);
        return mark.markId;
    }

    private static void ChangeSoul(Hero hero, int by) => hero.Send(new SmeltSoulMsg_14_18 { soul = hero.Record<Marks>().Soul += (uint)by });

    private static uint Price => Point.Price(PriceConst.Mark, 0);

    private static ushort FreeLeft(Hero hero) => (ushort)hero.Daily("marks", 1).Left;

    private static ushort NextPrice(Hero hero) => (ushort)(FreeLeft(hero) > 0 ? 0 : Price);
}
