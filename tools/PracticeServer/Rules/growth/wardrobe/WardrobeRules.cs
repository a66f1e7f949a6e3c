using com.game.module.Wardrobe;
using com.game.Public.core;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Owning and wearing looks. A token is good for thirty days, and so is a renewal.</summary>
public static class WardrobeRules
{
    public const uint Term = 30 * 24 * 3600;

    public static readonly Refusal NotOwned = new(7201), Faded = new(7202), Lasting = new(7203);

    public sealed class Closet { public List<PWardrobe> Looks = []; }

    public static List<PWardrobe> Looks(this Hero hero) => hero.Record<Closet>().Looks;

    public static PWardrobe NeedLook(this Hero hero, uint id) => hero.Looks().Find(look => look.id == id) ?? throw NotOwned;

    /// <summary>A look that the hero has already lasts longer.</summary>
    public static PWardrobe GiveLook(this Hero hero, uint id)
    {
        if (hero.Looks().Find(look => look.id == id) is not { } look)
            hero.Looks().Add(look = new() { id = id, type = (byte)Row<SysWardrobeVo>(id).type, expire = hero.Clock.Now });
        if (look.expire != 0) Prolong(hero, look);
        return look;
    }

    public static bool HasFaded(this Hero hero, PWardrobe look) => look.expire != 0 && look.expire < hero.Clock.Now;

    /// <summary>What no token brings is nobody's to have, such as the outfits that are lent for a wedding: the wardrobe does not list it.</summary>
    public static void On(World _, LoginConfigMsg_1_30 settings) => settings.displayClose.Add(new()
    {
        type = (byte)DisplayCloseType.Fashion, list = [.. Rows<SysWardrobeVo>().Where(static look => look.piece == 0).Select(static look => look.id)],
    });

    public static void On(Hero hero, Obtained obtained)
    {
        if (obtained.Kind != Obtained.Wardrobe) return;
        var look = hero.GiveLook(obtained.Id);
        hero.Send(new WardrobeInfoMsg_72_1 { type = look.type, list = [look] });
    }

    public static object On(Hero hero, Request_72_1 request) =>
        new WardrobeInfoMsg_72_1 { type = request.type, list = hero.Looks().FindAll(look => request.type == 0 || look.type == request.type) };

    public static object On(Hero hero, Request_72_2 request)
    {
        var look = hero.NeedLook(request.id);
        Need(!hero.HasFaded(look), Faded);
        var before = Worn(hero, (ClosetDataType)look.type);
        before?.isEquip = false;
        Wear(hero, look, true);
        return new WardrobePutonMsg_72_2 { id = look.id, takeoffId = before?.id ?? 0 };
    }

    public static object On(Hero hero, Request_72_3 request)
    {
        Wear(hero, hero.NeedLook(request.id), false);
        return new WardrobeTakeoffMsg_72_3 { id = request.id };
    }

    public static object On(Hero hero, Request_72_4 request)
    {
        var look = hero.NeedLook(request.id);
        Need(look.expire != 0, Lasting);
        hero.Pay(Diamonds(Row<SysWardrobeVo>(look.id).renew));
        Prolong(hero, look);
        return new WardrobeRenewMsg_72_4 { id = look.id, expire = look.expire };
    }

    /// <summary>Grown wings and weapons take the place of the wardrobe's.</summary>
    public static void On(Hero hero, Request_51_9 request)
    {
        if (request.lvl <= WingTrack.One.Of(hero).Stage) Worn(hero, ClosetDataType.wing)?.isEquip = false;
    }

    public static void On(Hero hero, Request_69_9 request)
    {
        if (request.lvl <= WeaponTrack.One.Of(hero).Stage) Worn(hero, ClosetDataType.god)?.isEquip = false;
    }

    public static void On(Hero hero, Entered _) => hero.Every(60, () =>
    {
        foreach (var look in hero.Looks().FindAll(look => look.isEquip && hero.HasFaded(look)))
        {
            Wear(hero, look, false);
            hero.Send(new WardrobeTakeoffMsg_72_3 { id = look.id });
        }
    });

    [Late]
    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (Worn(hero, ClosetDataType.god) is { } weapon)
        {
            sheet.weapon = weapon.id;
            sheet.weaponStar = weapon.strenLvl;
        }
        if (Worn(hero, ClosetDataType.fashion) is { } fashion)
        {
            sheet.fashion = fashion.id;
            sheet.fashionStar = fashion.strenLvl;
        }
        if (Worn(hero, ClosetDataType.wing) is { } wing) sheet.wing = wing.id;
        if (Worn(hero, ClosetDataType.photoframe) is { } frame) sheet.photoFrame = (ushort)frame.id;
    }

    public static void On(Hero hero, Attributes sum)
    {
        var fresh = hero.Looks().FindAll(look => !hero.HasFaded(look));
        if (fresh.Count == 0) return;
        foreach (var look in fresh)
        {
            var row = Row<SysWardrobeVo>(look.id);
            sum.Add(row.AttributesOf(look));
            if (look.strenLvl >= LookRules.TopStar && row.TopBonus is { } bonus) Add(bonus[1..]);
        }
        foreach (var suit in Rows<SysWardrobeSuit>().Where(suit => suit.job == hero.Job && suit.form.All(id => fresh.Exists(look => look.id == id))))
            Add(suit.effect);

        void Add(uint[] effect)
        {
            if (effect[1] == 0) sum.Add((PropertyConst)effect[0], effect[2]);
            else sum.AddShare((PropertyConst)effect[0], effect[2]);
        }
    }

    private static void Prolong(Hero hero, PWardrobe look) => look.expire = Math.Max(look.expire, hero.Clock.Now) + Term;

    private static PWardrobe? Worn(Hero hero, ClosetDataType kind) => hero.Looks().Find(look => look.isEquip && look.type == (byte)kind);

    /// <summary>The figure changes before the reply comes: the panel reads what is worn from it.</summary>
    private static void Wear(Hero hero, PWardrobe look, bool isOn)
    {
        look.isEquip = isOn;
        var sheet = hero.Sheet();
        switch ((ClosetDataType)look.type)
        {
            case ClosetDataType.god: hero.Show(MapTypeConst.RoleEquipIdChange, sheet.weapon, sheet.weaponStar); break;
            case ClosetDataType.fashion: hero.Show(MapTypeConst.RoleFashionIdChange, sheet.fashion, sheet.fashionStar); break;
            case ClosetDataType.wing: hero.Show(MapTypeConst.RoleWingChange, sheet.wing, 0); break;
            case ClosetDataType.bubbles: hero.Record<ChatRules.Voice>().Bubble = (ushort)(Worn(hero, ClosetDataType.bubbles)?.id ?? 0); break;
        }
    }
}
