using com.world.bases;

namespace Lanternvale.PracticeServer;

/// <summary>The buffs of a hero or a monster.</summary>
public sealed class BuffList
{
    public sealed class Buff
    {
        public uint Id, Level;
        public byte Stack;

        /// <summary>When it runs out; 0 for never.</summary>
        public double Until;

        /// <summary>What a shield has taken of the cast's blows.</summary>
        public ulong Absorbed;
    }

    public List<Buff> All = [];

    /// <summary>The bits of the state word that they set.</summary>
    public uint State() => Rows().Aggregate(0u, static (bits, row) => bits | (row.valueArray is [var effect, _, _, ..] ? BuffMode.GetBuffStateFlag(effect) : 0));

    public IEnumerable<SysBuffVo> Rows() => All.Select(RowOf).OfType<SysBuffVo>();

    /// <summary>What they leave of the usual speed, for those whom the server leads. Players' clients see to it themselves.</summary>
    public double Pace() =>
        1 + Rows().Sum(static row => row.valueArray is [(int)PropertyConst.speed, BuffMode.AS_SHARE, var share, ..] ? share / 10_000.0 : 0);

    /// <summary>What they add to a chance of success, both in ten-thousandths: a share of it, or whole points. Most kinds help only up to some level.</summary>
    public int BonusTo(int chance, int type, int level = 0) => Rows().Sum(row =>
        row.type == type && row.valueArray is [var upTo, var isShare, var bonus, ..] && upTo >= level
            ? isShare != 0 ? chance * bonus / 10_000 : bonus / 100 * 100
            : 0);

    public static SysBuffVo? RowOf(Buff buff) => FindRow<SysBuffVo>(buff.Id * 100L + buff.Level);

    /// <summary>One of the same kind is renewed, and stacks.</summary>
    public Buff Add(SysBuffVo row, double now)
    {
        var stack = All.Find(buff => buff.Id == row.id)?.Stack ?? 0;
        Remove((uint)row.id);
        All.Add(new()
        {
            Id = (uint)row.id, Level = (uint)row.lvl, Stack = (byte)Math.Min(stack + 1, byte.MaxValue),
            Until = BuffData.IsTimed((byte)(row.last_type + 1)) ? now + row.last_val / 1000.0 : 0,
        });
        return All[^1];
    }

    public bool Remove(uint id) => All.RemoveAll(buff => buff.Id == id) > 0;

    /// <summary>Whether any has run out.</summary>
    public bool Expire(double now) => All.RemoveAll(buff => buff.Until != 0 && buff.Until <= now) > 0;

    /// <summary>As the map tells of them: id and level of one after the other.</summary>
    public List<uint> Pairs() => [.. All.SelectMany(static buff => (uint[])[buff.Id, buff.Level])];
}
