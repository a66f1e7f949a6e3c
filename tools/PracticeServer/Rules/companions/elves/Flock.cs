using static com.game.module.Elf.ElfMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A hero's elves.</summary>
public sealed class Flock
{
    public List<PElf> Elves = [];

    /// <summary>The kinds that the hero has ever had, and the team skills whose elves have stood together.</summary>
    public List<uint> Earned = [], Skills = [];
    public uint Figure, WornSkill;
    public bool IsWelcomed;

    /// <summary>The pieces that the elves wear, as they came out of the bag, by elf and slot.</summary>
    public List<WornPiece> Pieces = [];

    public sealed class WornPiece
    {
        public uint Elf;
        public byte Slot;
        public PGoods Goods = new();
    }
}

public static class Flocks
{
    public static readonly Refusal Busy = new(11001), Unfit = new(11003);

    public static List<PElf> Elves(this Hero hero) => hero.Record<Flock>().Elves;

    public static PElf Elf(this Hero hero, uint id) => hero.Elves().Find(elf => elf.id == id) ?? throw No.SuchThing;

    /// <summary>Each of them once, or the request is refused.</summary>
    public static List<PElf> Elves(this Hero hero, IReadOnlyCollection<uint> ids)
    {
        Need(ids.Distinct().Count() == ids.Count, Unfit);
        return [.. ids.Select(hero.Elf)];
    }

    public static List<PElf> ElfTeam(this Hero hero) => [.. hero.Elves().Where(static elf => elf.pos != 0).OrderBy(static elf => elf.pos)];

    public static SysElfVo Kind(this PElf elf) => Row<SysElfVo>(elf.elfId);

    public static PElf GiveElf(this Hero hero, uint kind)
    {
        var flock = hero.Record<Flock>();
        var elf = new PElf { id = (uint)hero.World.NewId(), elfId = kind, star = (byte)Row<SysElfVo>(kind).initial, lvl = 1 };
        flock.Elves.Add(elf);
        if (!flock.Earned.Contains(kind)) flock.Earned.Add(kind);
        hero.TellElves(elf);
        return elf;
    }

    public static void TellElves(this Hero hero, params IEnumerable<PElf> changed) => hero.Send(new ElfUpdateMsg_110_9 { elfList = [.. changed.Distinct()] });

    /// <summary>Only those that nothing else has a use for may be used up or attached.</summary>
    internal static void NeedSpare(IEnumerable<PElf> elves) => Need(elves.All(static elf => elf is { state: Free, isAdventure: 0 }), Busy);

    /// <summary>What they wore and carried stays with the hero.</summary>
    internal static void UseUp(this Hero hero, List<PElf> elves)
    {
        NeedSpare(elves);
        Need(hero.Goods.RoomIn(GoodsConst.REPOS_BAGEQUIP) >= elves.Sum(static elf => elf.equipList.Count), No.Room);
        foreach (var elf in elves)
        {
            foreach (var slot in elf.equipList.ConvertAll(static piece => piece.pos)) hero.TakeOff(elf, slot);
            var souls = elf.list.ConvertAll(soul => hero.Elf(soul.id));
            foreach (var soul in souls) soul.state = Free;
            if (souls is not []) hero.TellElves(souls);
        }
        hero.Elves().RemoveAll(elves.Contains);
        hero.Send(new ElfDeleteMsg_110_6 { ids = elves.ConvertAll(static elf => elf.id) });
    }

    internal static void TakeOff(this Hero hero, PElf elf, byte slot)
    {
        var pieces = hero.Record<Flock>().Pieces;
        if (pieces.Find(piece => (piece.Elf, piece.Slot) == (elf.id, slot)) is not { } worn) return;
        hero.Goods.Put(worn.Goods, Belongings.HomeOf(worn.Goods.goodsId));
        pieces.Remove(worn);
        elf.equipList.RemoveAll(piece => piece.pos == slot);
    }
}
