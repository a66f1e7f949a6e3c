namespace Lanternvale.PracticeServer;

// How the protocol describes a hero. A feature fills in the sheet; the other forms follow from it.
public sealed partial class Hero
{
    private const int WeaponPlace = 1;

    /// <summary>The role sheet, completed by the rules <c>On(Hero, PRoleAttr)</c>.</summary>
    public PRoleAttr Sheet()
    {
        var money = Fortune();
        return Raise(new PRoleAttr
        {
            id = Id, name = Name, sex = Sex, job = Job, level = Level, exp = Exp, expFull = ExpFull, vip = Vip, servId = (ushort)Server,
            gold = money.gold, diam = money.diam, diamBind = money.diamBind, magicCrystal = money.magicCrystal, repu = money.repu,
            arena = money.arena, expedition = money.expedition, vigour = (ushort)Vigour, vigourFull = FullVigour,
            bagCount = Goods.BagCells, storeCount = Goods.StoreCells, weapon = Goods.WornAt(WeaponPlace)?.goodsId ?? 0,
            skills = [.. Skills], attr = Attributes.ToWire(),
        });
    }

    /// <summary>What others see on the map. Rules <c>On(Hero, PMapRole)</c> add what the sheet does not have.</summary>
    public PMapRole Portrait()
    {
        var s = Sheet();
        return Raise(new PMapRole
        {
            id = Id, name = Name, sex = Sex, job = Job, level = Level, mapId = Map, x = X, y = Y, camp = 1, vip = s.vip, servId = s.servId,
            hp = s.attr.hpCur, hpFull = s.attr.hpFull, fightPoint = s.attr.fightPoint, buffList = s.buffList, titleList = s.titleList,
            weapon = s.weapon, weaponStar = (byte)s.weaponStar, fashion = s.fashion, fashionStar = (byte)s.fashionStar, wing = s.wing,
            wingAwakeLevel = s.wingAwakeLevel, guard = s.guard, loveState = s.loveState, loveId = s.loveId, loveName = s.loveName,
            mountId = s.mountId, mountGrade = s.mountGrade, mountSpeed = s.mountSpeed, mountStar = s.mountStar, guildId = s.guildId,
            guildName = s.guildName, guildPosition = s.guildPosition, stageLevel = s.stageLevel, medal = s.medal, nameBeautify = s.nameBeautify,
            fameLvl = s.fameLvl, suitRefine = s.suitRefine, achieveLvl = s.achieveLvl, fightSpirit = s.fightSpirit, evil = s.evil,
            campGroup = s.campGroup, elfId = s.elfId, dancerLvl = s.dancerLvl, dancerName = s.dancerName, rebirthMaskLvl = s.rebirthMaskLvl,
            battleInfo = [new() { attr = Attributes.Defences(s.attr) }],
        });
    }

    /// <summary>As an opponent or helper whom the client plays itself. Rules <c>On(Hero, PRobot)</c> add to it.</summary>
    public PRobot Robot()
    {
        var s = Sheet();
        return Raise(new PRobot
        {
            userid = Id, name = Name, job = Job, lvl = Level, vip = s.vip, sex = Sex, x = X, y = Y, fightpoint = s.attr.fightPoint,
            weapon = s.weapon, fashion = s.fashion, wing = s.wing, weaponStar = (byte)s.weaponStar, suitRefine = s.suitRefine,
            attr = Attributes.ToWire(), skills = s.skills, skillRefine = s.skillRefine, fightSpirit = s.fightSpirit,
        });
    }

    /// <summary>Tells the hero and everybody on the map of a changed look, by one of the ROLE_UPDATE keys of <see cref="MapTypeConst"/>.</summary>
    public void Show(int change, params List<ulong> values)
    {
        var message = new MapRoleUpdateMsg_4_10 { id = Id, changeList = [new() { key = (byte)change, value = values }] };
        Send(message);
        Place?.Tell(message, except: this);
    }
}
