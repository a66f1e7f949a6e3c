/*
 * Builds two figures on top of PlayerDisplay that are not players moving about: a statue dressed
 * from a monument record, and a guild beast that is a mount with its rider hidden. In both, a
 * static method first makes the PlayerVo, and AddScript later lets the base equip the body before
 * turning it and adding the name plate. The order matters, because what the base sets up is partly
 * overridden afterwards.
 */
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>The statue of somebody who came first.</summary>
public partial class MonumentDisplay : PlayerDisplay
{
    public const uint Salt = 20420, Sugar = 20419, Champion = 20301;
    private const float Size = 1.4f;

    public uint title;

    public override string SortingLayer => "Monument";

    /// <summary>The champion as the statue shows it: with one title, and never mounted.</summary>
    public static PlayerVo GetPlayerVoByMonumentVO(PMonument monument, uint title)
    {
        var vo = new PlayerVo { Type = DisplayType.Monument, job = monument.job };
        // Dressing comes before the assignments below, so the monument's own weapon, fashion,
        // wings and mask win over whatever it puts there.
        DisplayCreater.DressRole(vo);
        vo.WeaponId = monument.weapon;
        vo.WeaponStar = monument.weaponStar;
        vo.fashionId = monument.fashion;
        vo.FashionStar = monument.fashionStar;
        vo.WingId = monument.wing;
        vo.MaskId = monument.rebirthMaskLvl;
        vo.WingStar = monument.wingAwakeLevel;
        vo.titleList = [title];
        vo.sex = monument.sex;
        vo.Id = monument.id;
        vo.Name = monument.name;
        vo.Level = monument.level;
        vo.vip = monument.vip;
        vo.fightPoint = monument.fightPoint;
        vo.guardVO = new() { guardID = (int)monument.guard };
        vo.loveState = (LoveState)monument.loveState;
        vo.loveId = monument.loveId;
        vo.loveName = monument.loveName;
        vo.guildName = monument.guildName;
        vo.guildPosition = monument.guildPosition;
        vo.stageLevel = monument.stageLevel;
        vo.medalID = monument.medal;
        vo.Refine = monument.suitRefine;
        return vo;
    }

    public override void AddScript(SceneObject go)
    {
        base.AddScript(go);
        // The title picks the facing, so it must be set before this runs. A title other than the
        // three known ones leaves the facing as the base left it.
        if (AngleOf(title) is { } angle) ChangeAngle(angle);
        GoBase.Transform.LocalScale = new(Size);
        // The base call takes the box as touchable whether the controller is new or kept, so this
        // has to come after it to make the statue untouchable.
        TakeBox(touchable: false);
        PlayerMgr.InitPlayerHud(this);
    }

    private static float? AngleOf(uint title) => title switch { Salt => 145, Sugar => 185, Champion => 165, _ => null };
}

/// <summary>The beast of the guild: nothing is seen of it but its mount and its name.</summary>
public partial class GuildTemperanceDisplay : PlayerDisplay
{
    private const ulong BeastId = 99999999;
    private const uint Shape = 70001;

    public override string SortingLayer => "GuildTemperance";

    public static PlayerVo GetPlayerVo(uint level)
    {
        // The beast borrows job and sex from the player's own record, so that the hidden rider can
        // be dressed like any role.
        var vo = new PlayerVo
        {
            Type = DisplayType.GuildTemperance, job = MeVo.instance.job, sex = MeVo.instance.sex,
            Id = BeastId, Name = LanguageManager.GetWord("GuildTemperanceDisplay_100"), Level = (int)level, guardVO = new(),
        };
        DisplayCreater.DressRole(vo);
        // the rider is hidden, so without a mount only the name would be seen
        vo.MountGrade = (byte)level;
        vo.MountId = Shape;
        return vo;
    }

    public override void AddScript(SceneObject go)
    {
        base.AddScript(go);
        ChangeDire(Directions.DownLeft);
        // Hides what hangs directly under GoCloth, once the base has set the body up; without a
        // GoCloth the loop has nothing to do.
        foreach (var part in GoCloth?.Children ?? []) part.SetActive(false);
        PlayerMgr.InitPlayerHud(this);
    }
}
