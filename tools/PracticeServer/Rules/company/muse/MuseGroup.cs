namespace Lanternvale.PracticeServer.Rules;

/// <summary>A muse, her knights and her fans. It is saved with the world.</summary>
public sealed class MuseGroup
{
    private const int CastMuses = 7;

    public ulong Muse;
    public uint Heat, WeekHeat, ReturnGifts;

    /// <summary>The head knight first.</summary>
    public List<ulong> Knights = [];

    public List<ulong> Applicants = [], Invited = [], Thanked = [];
    public Dictionary<ulong, Fan> Fans = [];
    public List<PMuseGiftLog> Gifts = [];

    public sealed class Fan
    {
        public uint Repute, WeekRepute;
    }

    private sealed class Register
    {
        public List<MuseGroup>? All;
    }

    public static List<MuseGroup> In(World world) => world.Record<Register>().All ??= [.. OfTheCast(world)];

    public static MuseGroup? LedBy(World world, ulong muse) => In(world).Find(group => group.Muse == muse);

    /// <summary>Nobody is a knight before anybody has looked at the muses.</summary>
    public static MuseGroup? ServedBy(Hero hero) => hero.World.Record<Register>().All?.Find(group => group.Knights.Contains(hero.Id));

    /// <summary>1 beside the name of a muse.</summary>
    public static byte MarkOf(Hero hero) => (byte)(hero.World.Record<Register>().All?.Exists(group => group.Muse == hero.Id) == true ? 1 : 0);

    public static bool IsFree(Hero hero) => LedBy(hero.World, hero.Id) == null && ServedBy(hero) == null;

    /// <summary>Her level, and how much heat she has gathered within it.</summary>
    public (SysMuse Row, uint Heat) Level()
    {
        var (levels, left) = (Rows<SysMuse>().ToList(), Heat);
        foreach (var level in levels.SkipLast(1))
        {
            if (left < level.goods) return (level, left);
            left -= (uint)level.goods;
        }
        return (levels[^1], left);
    }

    public bool HasRoom() => Knights.Count < Level().Row.nub;

    public Fan FanOf(ulong id) => Fans.GetValueOrDefault(id) ?? new();

    public void Receive(Hero from, uint gift, uint count)
    {
        var heat = uint.Parse(Row<SysItemVo>(gift).value) * count;
        var fan = Fans[from.Id] = FanOf(from.Id);
        Heat += heat;
        WeekHeat += heat;
        fan.Repute += heat;
        fan.WeekRepute += heat;
        Gifts.Add(new() { name = from.Name, goodsId = gift, num = count, hot = heat });
        Thanked.Remove(from.Id);
    }

    public PMuseFan Describe(Hero fan) => new()
    {
        id = fan.Id, name = fan.Name, job = fan.Job, customIcon = fan.Sheet().customIcon, lvl = fan.Level, vip = fan.Vip, repu = FanOf(fan.Id).Repute,
        weekRepu = FanOf(fan.Id).WeekRepute,
    };

    public PMuseInfo Describe(World world)
    {
        var (muse, (level, heat)) = (world.Find(Muse)!, Level());
        return new()
        {
            id = Muse, name = muse.Name, job = muse.Job, customIcon = muse.Sheet().customIcon, hotLvl = (byte)level.lvl, hot = heat, hotSum = Heat, hotWeek = WeekHeat,
            knightNum = (byte)Knights.Count,
        };
    }

    /// <summary>Seven of the cast are muses. Each has one knight, and the earlier ones have more fans.</summary>
    private static IEnumerable<MuseGroup> OfTheCast(World world)
    {
        var cast = world.Everybody.Where(static hero => hero.IsInvented).ToList();
        var muses = cast.Where(static hero => hero.Job == 2).Take(CastMuses).ToList();
        var others = cast.Except(muses).ToList();
        foreach (var (index, muse) in muses.Index())
        {
            var group = new MuseGroup { Muse = muse.Id, Knights = [others[index].Id] };
            foreach (var fan in others.Skip(index).Take(2 * (CastMuses - index))) group.Receive(fan, MuseRules.Ribbon, (uint)(fan.Level / (3 + index) + 2));
            yield return group;
        }
    }
}
