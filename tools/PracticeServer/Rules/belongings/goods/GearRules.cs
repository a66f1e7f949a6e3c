using com.game.module.Goods;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>What a piece would be worth if it were worn; and wear, which comes of falling, and its repair.</summary>
public static class GearRules
{
    public static readonly Refusal NothingToMend = new(506);

    private const int WearOfAFall = 5, SecondsAGrade = 300, Slowly = 2;

    public static object On(Hero hero, Request_5_33 request) => new GoodsCalcFightMsg_5_33
    {
        repos = request.repos,
        list = [.. request.list.Select(hero.Goods.Find).OfType<PGoods>().Select(piece =>
            new PKeyValue64 { key = piece.id, val = PowerWith(hero, piece) })],
    };

    /// <summary>Where no workshop has anything to propose, the power stays as it is.</summary>
    [Late]
    public static object On(Hero hero, Request_5_36 request) =>
        new GoodsCalcSmeltFightMsg_5_36 { repos = request.repos, smeltYpe = request.smeltYpe, id = request.id, list = [hero.Power] };

    public static void On(Hero hero, Fallen fallen)
    {
        foreach (var piece in hero.Goods.Worn)
        {
            piece.durability = (ushort)Math.Max(0, piece.durability - WearOfAFall);
            piece.durabilityName = fallen.Killer?.Name ?? piece.durabilityName;
        }
    }

    public static void On(Hero hero, Entered _)
    {
        foreach (var piece in hero.Goods[GoodsConst.REPOS_EQUIP].Concat(hero.Goods.InBag).Where(static piece => piece.durabilityTime != 0))
        {
            hero.Clock.Shorten(ref piece.durabilityTime, (uint)(RowOf(piece).grade * SecondsAGrade));
            AwaitSmith(hero, piece);
        }
    }

    /// <summary>Number 0 stands for all that is worn and needs it.</summary>
    public static object On(Hero hero, Request_5_30 request)
    {
        var pieces = request.id == 0 ? hero.Goods.Worn.FindAll(IsDue) : [hero.Goods.Find(request.id) ?? throw No.Goods];
        Need(pieces.Exists(static piece => piece.durability < RowOf(piece).durability), NothingToMend);
        if (request.type == Slowly) Begin(hero, pieces[0]);
        else
        {
            hero.Pay(pieces.Select(static piece =>
                piece.durability > 0 ? Gold(Repair.Gold(piece, RowOf(piece))) : Diamonds(Repair.Diamonds(RowOf(piece)))));
            pieces.ForEach(Mend);
        }
        return new GoodsFixDurabilityMsg_5_30();
    }

    private static SysEquipVo RowOf(PGoods piece) => Row<SysEquipVo>(piece.goodsId);

    private static bool IsDue(PGoods piece) => piece.durabilityTime == 0 && Repair.IsDue(piece, RowOf(piece));

    private static void Mend(PGoods piece)
    {
        piece.durability = (ushort)RowOf(piece).durability;
        piece.durabilityTime = 0;
        piece.durabilityName = "";
    }

    private static void Begin(Hero hero, PGoods piece)
    {
        Need(piece is { durability: 0, durabilityTime: 0 }, No.NotNow);
        hero.Pay(hero.BoundFirst(Repair.Diamonds(RowOf(piece))));
        piece.durabilityTime = hero.Clock.Now + (uint)(RowOf(piece).grade * SecondsAGrade);
        AwaitSmith(hero, piece);
    }

    private static void AwaitSmith(Hero hero, PGoods piece) => hero.After(hero.Clock.Until(piece.durabilityTime), () =>
    {
        if (piece.durabilityTime != 0 && piece.durabilityTime <= hero.Clock.Now) Mend(piece);
    });

    private static ulong PowerWith(Hero hero, PGoods piece)
    {
        if (FindRow<SysEquipVo>(piece.goodsId) is not { } row || row.job != 0 && row.job != hero.Job) return 0;
        var track = Array.Find(Track.All, track => track.IsFor(row));
        if (track?.Fits(hero, row) == false) return 0;
        var body = hero.Goods[track?.Wardrobe ?? GoodsConst.REPOS_EQUIP];
        var worn = body.ToArray();
        var place = piece.pos;
        var set = piece.set;
        body.RemoveAll(other => other.pos == row.pos);
        piece.pos = (byte)row.pos;
        piece.set = hero.Goods.ActiveSet;
        body.Add(piece);
        var power = hero.Power;
        piece.pos = place;
        piece.set = set;
        body.Clear();
        body.AddRange(worn);
        return power;
    }
}
