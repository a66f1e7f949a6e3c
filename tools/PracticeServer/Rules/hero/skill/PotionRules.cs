using com.game.module.Skill;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Potions, which act at once, and the bottles of mana that a hero keeps in reserve.</summary>
public static class PotionRules
{
    private const int FixedAmount = 1, BottlePrice = 10;

    /// <summary>The buffs of those that were drunk, with a level for each amount.</summary>
    private const int OfSoup = 100030, OfDraught = 100031;

    /// <summary>The client's clock may be a little ahead.</summary>
    private const double Leeway = 0.5;

    public sealed class Reserve
    {
        public uint Bottles;
    }

    /// <summary>Mana is the client's; this is what it has last told.</summary>
    private sealed class Thirst
    {
        public long? Mana;
        public readonly Dictionary<int, double> ReadyAt = [];
    }

    /// <summary>A potion's value ends with [1, amount, cooldown], or [2, ten-thousandths of a full bar, cooldown].</summary>
    public static object On(Hero hero, Request_13_31 request)
    {
        var reply = new SkillUseRecoverDrugMsg_13_31 { goodsId = request.goodsId, isAuto = request.isAuto };
        try { Drink(hero, Row<SysItemVo>(request.goodsId)); }
        catch (Refusal refusal) { reply.code = refusal.Code; } // the client needs to know of which potion it is said
        return reply;
    }

    public static void On(Hero hero, Request_13_18 request) => hero.Note<Thirst>().Mana = request.mp;

    public static object On(Hero hero, Request_13_32 request) => new SkillDeleteRecoverDrugMsg_13_32();

    public static object On(Hero hero, Request_13_33 _) => new SkillRecoverDrugInfoMsg_13_33();

    public static void On(Hero hero, NewVeteran _) => hero.Record<Reserve>().Bottles = 10;

    [State(IsToldAtEntering = true)]
    public static SkillMpBottleInfoMsg_13_25 InReserve(Hero hero) => new() { num = hero.Record<Reserve>().Bottles };

    public static object On(Hero hero, Request_13_26 request)
    {
        var reserve = hero.Record<Reserve>();
        Need(request.num > 0 && reserve.Bottles >= request.num, No.Goods);
        return new SkillUseMpBottleMsg_13_26 { restNum = reserve.Bottles -= request.num };
    }

    public static object On(Hero hero, Request_13_27 request)
    {
        hero.Pay(Gold(request.num * BottlePrice));
        return new SkillBuyMpBottleMsg_13_27 { restNum = hero.Record<Reserve>().Bottles += request.num };
    }

    /// <summary>Takes a potion out of the bag and lets it act.</summary>
    public static void Drink(Hero hero, SysItemVo potion)
    {
        if (potion.type != 2 || Numbers(potion.value) is not [.., var kind, var value, var cooldown]) throw No.SuchThing;
        var thirst = hero.Note<Thirst>();
        Need(!hero.IsFallen, No.NotNow);
        Need(hero.Level >= Numbers(potion.other).FirstOrDefault(), No.Level);
        Need(hero.Clock.Seconds + Leeway >= thirst.ReadyAt.GetValueOrDefault(potion.subtype), No.TooSoon);
        hero.Pay(Item(potion.unikey));
        thirst.ReadyAt[potion.subtype] = hero.Clock.Seconds + cooldown;
        var isMana = potion.subtype == Row<SysItemVo>(SkillControl.ManaBottle).subtype;
        if (!isMana)
        {
            Restore(hero, value, isShare: kind != FixedAmount);
            return;
        }
        var full = hero.Attributes[PropertyConst.mp];
        var amount = kind == FixedAmount ? value : full * value / 10_000;
        hero.Show(MapTypeConst.ROLE_MP_CHANGE_KEY, (ulong)(thirst.Mana = Math.Min((thirst.Mana ?? full) + amount, full)));
    }

    /// <summary>Where the client settles the fight, only it knows of wounds: there a buff mends them.</summary>
    /// <param name="value">An amount, or a share of all health in ten-thousandths.</param>
    public static void Restore(Hero hero, uint value, bool isShare)
    {
        var buff = Rows<SysBuffVo>().FirstOrDefault(row => row.id is OfSoup or OfDraught && row.valueArray[2] == value);
        if (buff != null && hero.Place is { IsSynchronised: false }) hero.GiveBuff((uint)buff.id, (uint)buff.lvl);
        else hero.Heal(isShare ? hero.Health * value / 10_000 : value);
    }
}
