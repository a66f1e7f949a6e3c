using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

/// <summary>Money has item ids, from 900000 on; a feature may use any further one as a purse of its own.</summary>
public static class Currency
{
    public const uint
        Exp = 900000,
        Diamonds = 900001,
        BoundDiamonds = 900002,
        Gold = 900003,
        Crystals = 900004,
        SkillPoints = 900005,
        Reputation = 900006,
        GuildMerit = 900010,
        DragonCards = 900011,
        Arena = 900012,
        Liveliness = 900015,
        Expedition = 900019,
        SpiritDust = 900020,
        TeamDuelCoins = 900037,
        MealTickets = 900038;

    public static bool Is(uint id) => id is >= Exp and < 901_000 and not Rules.ChatRules.Loudspeaker; // that one lies in the bag
}

// Costs and rewards.
public sealed partial class Hero
{
    /// <summary>What has been obtained rises above the scene, and no window opens.</summary>
    private const ushort Floats = 6;

    [JsonInclude] private Dictionary<uint, long> _purses = [];
    [JsonInclude] private Belongings _goods = new();

    public Belongings Goods
    {
        get
        {
            _isStirred = true;
            return _goods.Of(this);
        }
    }

    /// <summary>How much of a currency, or how many of an item in the bag.</summary>
    public long Count(long id) => Currency.Is((uint)id) ? _purses.GetValueOrDefault((uint)id) : Goods.Count((uint)id);

    public bool Has(params IEnumerable<PGoodsSimple> cost) => Lacking(cost) == null;

    /// <summary>Takes all of a cost, or refuses and takes nothing. Bound goods go first; the result tells whether any did.</summary>
    public bool Pay(params IEnumerable<PGoodsSimple> cost) => Pay(boundFirst: true, cost);

    public bool Pay(bool boundFirst, IEnumerable<PGoodsSimple> cost)
    {
        var all = cost.Where(static part => part.count > 0).ToList();
        var tookBound = Take(boundFirst, all);
        Spend(all);
        return tookBound;
    }

    /// <summary>Pays what may still be given back. It only counts as spent with <see cref="Spend"/>.</summary>
    public void Lodge(params IEnumerable<PGoodsSimple> cost) => Take(boundFirst: true, [.. cost.Where(static part => part.count > 0)]);

    /// <summary>What was lodged will not come back.</summary>
    public void Spend(params IEnumerable<PGoodsSimple> cost)
    {
        foreach (var part in cost) Did(new Spent(part.id) { Times = part.count });
    }

    private bool Take(bool boundFirst, List<PGoodsSimple> all)
    {
        if (Lacking(all) is { } id)
            throw id switch { Currency.Gold => No.Gold, Currency.Diamonds => No.Diamonds, Currency.BoundDiamonds => No.BoundDiamonds, _ => No.Goods };
        var tookBound = false;
        foreach (var part in all)
        {
            if (Currency.Is(part.id)) _purses[part.id] -= part.count;
            else tookBound |= Goods.Take(part.id, part.count, boundFirst);
        }
        _isStirred = true;
        return tookBound;
    }

    /// <summary>A price in bound diamonds, made up with free ones where those do not reach.</summary>
    public List<PGoodsSimple> BoundFirst(long diamonds)
    {
        var bound = Math.Min(diamonds, Count(Currency.BoundDiamonds));
        return [BoundDiamonds(bound), Diamonds(diamonds - bound)];
    }

    /// <summary>Gives experience, money and goods, and returns the list for the reply. What finds no room comes by mail.</summary>
    public List<PGoodsSimple> Give(params IEnumerable<PGoodsSimple> reward)
    {
        var all = reward.Where(static part => part.count > 0).ToList();
        foreach (var part in all)
        {
            if (part.id == Currency.Exp) GainExp(WithWorldBonus(part.count), part.count);
            else if (Currency.Is(part.id)) _purses[part.id] = Count(part.id) + part.count;
        }
        Stow(all.Where(static part => !Currency.Is(part.id)));
        _isStirred = true;
        foreach (var part in all) Did(new Gained(part.id) { Times = part.count });
        return all;
    }

    /// <summary>Refuses when the bag cannot take a reward.</summary>
    public void NeedRoom(params IEnumerable<PGoodsSimple> reward) => Need(Goods.HasRoom(reward), No.Room);

    /// <summary>A purchase: refuses unless the cost is there and the reward has room.</summary>
    public List<PGoodsSimple> Trade(IEnumerable<PGoodsSimple> cost, params IEnumerable<PGoodsSimple> reward)
    {
        var all = reward.ToList();
        NeedRoom(all);
        Pay(cost);
        return Give(all);
    }

    public List<PGoodsSimple> Trade(PGoodsSimple cost, params IEnumerable<PGoodsSimple> reward) => Trade([cost], reward);

    /// <summary>Gives what the client does not show by itself.</summary>
    public void Present(params IEnumerable<PGoodsSimple> reward) => ShowReward(Give(reward));

    /// <summary>Shows goods in the client's window of things obtained.</summary>
    public void ShowReward(List<PGoodsSimple> reward, ushort kind = 0) => Send(new GoodsRewardPopUpMsg_5_21 { type = kind, reward = reward });

    /// <summary>The same in passing: a window would take the next press.</summary>
    public void LetFloat(List<PGoodsSimple> reward) => ShowReward(reward, Floats);

    /// <summary>Gives or takes until the hero has just so many: for outfitting and for setting a stage. It is no deed.</summary>
    public void Set(long id, long count)
    {
        var more = count - Count(id);
        if (Currency.Is((uint)id))
        {
            _purses[(uint)id] = count;
            _isStirred = true;
        }
        else if (more > 0) Stow(Item(id, more));
        else Goods.Take((uint)id, -more);
    }

    internal RoleFortuneMsg_3_5 Fortune() => new()
    {
        gold = (ulong)Count(Currency.Gold), diam = (ulong)Count(Currency.Diamonds), diamBind = (ulong)Count(Currency.BoundDiamonds),
        magicCrystal = (ulong)Count(Currency.Crystals), repu = (uint)Count(Currency.Reputation), arena = (uint)Count(Currency.Arena),
        expedition = (uint)Count(Currency.Expedition),
    };

    private void Stow(params IEnumerable<PGoodsSimple> goods)
    {
        if (goods.Select(Goods.Add).Where(static left => left.count > 0).ToList() is [_, ..] rest)
            Mail("Your bag was full", "These would not go in, however hard we pushed. They keep until you have made room.", rest);
    }

    private uint? Lacking(IEnumerable<PGoodsSimple> cost) =>
        cost.GroupBy(static part => part.id).FirstOrDefault(same => Count(same.Key) < same.Sum(static part => part.count))?.Key;
}
