namespace Lanternvale.PracticeServer;

/// <summary>
/// What a client knows of its hero. It is brought up to date in the order that the panels rely on: goods that are gone, goods that
/// are new or changed, the weapon in the hand, money, vigour, experience, level, attributes.
/// </summary>
internal sealed class Told(Hero hero, Session session)
{
    private Dictionary<(byte Location, uint Id), byte[]> _goods = GoodsOf(hero);
    private byte[] _money = Bytes(hero.Fortune()), _vigour = Bytes(hero.VigourInfo()), _attributes = Bytes(hero.Attributes.ToWire());
    private ushort _level = hero.Level;
    private ulong _health = hero.Health;
    private byte _vip = hero.Vip;
    private uint _weapon = WeaponOf(hero);

    /// <summary>Once the power has come to rest, the client asks anew what each piece in the bag would make of it.</summary>
    private Alarm? _settling;

    public bool IsBehindInTrade()
    {
        var goods = GoodsOf(hero);
        return !_money.SequenceEqual(Bytes(hero.Fortune())) || goods.Count != _goods.Count || goods.Any(one => IsNews(one.Key, one.Value));
    }

    public void Update()
    {
        UpdateGoods();
        UpdateWeapon();
        if (hero.Fortune() is var fortune && Differs(ref _money, fortune)) session.Send(fortune);
        if (hero.VigourInfo() is var vigour && Differs(ref _vigour, vigour)) session.Send(vigour);
        foreach (var gain in hero.UntoldExp) session.Send(gain);
        hero.UntoldExp.Clear();
        if (hero.Level != _level) session.Send(new RoleUpgradeMsg_3_11 { lvl = hero.Level, exp = hero.Exp, expFull = hero.ExpFull });
        _level = hero.Level;
        if (hero.Vip != _vip) ShowGrowth();
        _vip = hero.Vip;
        var attr = hero.Attributes.ToWire();
        if (!Differs(ref _attributes, attr)) return;
        session.Send(new RoleAttrMsg_3_4 { id = hero.Id, attr = attr });
        if (attr.hpFull != _health && hero is { IsFallen: false, Place.IsSynchronised: true }) hero.ShowHealth();
        _health = attr.hpFull;
        _settling?.Cancel();
        _settling = hero.After(1, () =>
        {
            session.Send(new MapAttrUpdateMsg_4_47 { roleId = hero.Id, fightPoint = attr.fightPoint, list = [] });
            ShowGrowth();
            hero.Place?.Tell(new MapAttrUpdateMsg_4_47 { roleId = hero.Id, fightPoint = attr.fightPoint, list = hero.Attributes.Defences() }, except: hero);
        });
    }

    /// <summary>Those around see how far the hero has come.</summary>
    private void ShowGrowth() => hero.Place?.Tell(new MapRoleUpdateMsg_4_10
    {
        id = hero.Id,
        changeList =
        [
            new() { key = MapTypeConst.ROLE_LV_CHANGE_KEY, value = [hero.Level] },
            new() { key = MapTypeConst.ROLE_VIP_CHANGE_KEY, value = [hero.Vip] },
            new() { key = MapTypeConst.ROLE_HP_FULL_CHANGE_KEY, value = [hero.Health] },
            new() { key = MapTypeConst.ROLE_FIGHTPOINT_CHANGE_KEY, value = [hero.Power] },
        ],
    }, except: hero);

    private void UpdateGoods()
    {
        var now = GoodsOf(hero);
        foreach (var gone in _goods.Keys.Where(key => !now.ContainsKey(key)).GroupBy(static key => key.Location, static key => key.Id))
            session.Send(new GoodsDeleteMsg_5_2 { repos = gone.Key, id = [.. gone] });
        foreach (var (location, all) in hero.Goods.ByLocation)
            if (all.FindAll(goods => IsNews((location, goods.id), now[(location, goods.id)])) is { Count: > 0 } news)
                session.Send(new GoodsInfoMsg_5_1 { repos = location, goodsInfo = news });
        _goods = now;
    }

    /// <summary>Everybody sees what the hero holds.</summary>
    private void UpdateWeapon()
    {
        if (WeaponOf(hero) == _weapon) return;
        _weapon = WeaponOf(hero);
        var sheet = hero.Sheet();
        hero.Show(MapTypeConst.RoleEquipIdChange, sheet.weapon, sheet.weaponStar);
    }

    private static uint WeaponOf(Hero hero) => hero.Goods.WornAt(GoodsConst.POS_WEAPON)?.goodsId ?? 0;

    private bool IsNews((byte, uint) key, byte[] now) => !_goods.TryGetValue(key, out var known) || !known.SequenceEqual(now);

    private static Dictionary<(byte, uint), byte[]> GoodsOf(Hero hero) =>
        (from location in hero.Goods.ByLocation from goods in location.Value select ((location.Key, goods.id), Bytes(goods))).ToDictionary();

    private static bool Differs(ref byte[] known, object now)
    {
        var before = known;
        return !before.SequenceEqual(known = Bytes(now));
    }

    internal static byte[] Bytes(object value)
    {
        var stream = new ProtoStream();
        ServerWriter.Write(stream, value);
        return stream.Data.ToArray();
    }
}
