namespace com.game.module.Role;

// The whole character, which the server sends unasked when it enters.
public sealed partial class RoleControl
{
    private void Fun_3_1(INetData data)
    {
        var role = data.Read<RoleInfoMsg_3_1>().role;
        TakeWho(role);
        TakePurses(role);
        TakeLooks(role);
        TakeStanding(role);
        TakeGuild(role);
        Me.setAttrByPBase(role.attr, setCurHpMp: true);
        TakeCompanions(role);
        TakeLove(role);
        (GoodsMode.Instance.capacity, WarehouseMode.Instance.capacity) = (role.bagCount, role.storeCount);
        Me.DataUpdate(0);
    }

    private static void TakeWho(PRoleAttr role)
    {
        (Me.Id, Me.Name, Me.sex, Me.job, Me.nation, Me.servId) = (role.id, role.name, role.sex, role.job, role.nation, role.servId);
        (Me.Level, Me.RebirthLevel, Me.exp, Me.expFull, Me.vip) = (role.level, role.rebirthLvl, role.exp, role.expFull, role.vip);
        (Me.skills, Me.refineSkills, Me.BuffList, Me.hasCombine) = (role.skills, role.skillRefine, role.buffList, role.hasCombine);
        (Me.EquipSet, Me.EquipSetList) = (role.equipSet, role.equipSetList);
    }

    private static void TakePurses(PRoleAttr role)
    {
        (Me.gold, Me.diamond, Me.bindingDiamond, Me.magicCrystal) = (role.gold, role.diam, role.diamBind, role.magicCrystal);
        (Me.arenaCoin, Me.repu, Me.expedition) = (role.arena, role.repu, role.expedition);
        (Me.vigour, Me.vigourFull) = (role.vigour, role.vigourFull);
    }

    private static void TakeLooks(PRoleAttr role)
    {
        (Me.photoFrameID, Me.customFace, Me.custom_icon, Me.nameColorChange) = (role.photoFrame, role.customFace, role.customIcon, role.nameBeautify);
        Me.WeaponId = Me.OrgWeaponId = role.weapon;
        Me.WeaponStar = (byte)role.weaponStar;
        Me.fashionId = Me.OrgFashionId = role.fashion;
        Me.WingId = Me.OrgWingId = role.wing;
        Me.MaskId = Me.OrgMaskId = role.rebirthMaskLvl;
        (Me.WingStar, Me.Refine, Me.MountStar) = (role.wingAwakeLevel, role.suitRefine, role.mountStar);
        Me.MountId = Me.OrgMountId = role.mountId;
        Me.MountGrade = Me.OrgMountGrade = role.mountGrade;
        Me.MountSpeed = role.mountSpeed / 10000f;
    }

    private static void TakeStanding(PRoleAttr role)
    {
        (Me.medalID, Me.FameTitleId, Me.AchieveLvl, Me.stageLevel) = (role.medal, role.fameLvl, role.achieveLvl, role.stageLevel);
        (Me.pkMode, Me.Evil, Me.campGroup, Me.charm, Me.fightPoint) = (role.pkMode, role.evil, role.campGroup, role.charm, role.attr.fightPoint);
        Me.titleList = role.titleList; // last: it shows the rest with it
    }

    private static void TakeGuild(PRoleAttr role)
    {
        if (role.guildId == Me.guildId) return;
        (Me.guildId, Me.guildName, Me.guildPosition) = (role.guildId, role.guildName, role.guildPosition);
        var guild = GuildMode.Instance;
        guild.NotifyGuildIdChanged();
        guild.GetGuildBaseInfo(role.guildId);
        guild.RequestPrayInfo();
        guild.GetLuckDiceInfo();
        GuildSlayControl.Instance.GetInfo();
        GuildSlayControl.Instance.GetBossHp();
    }

    private static void TakeCompanions(PRoleAttr role)
    {
        Me.guardVO = role.guard == 0 ? null : new() { guardID = role.guard };
        Me.m_ElfVo = role.elfId == 0 ? null : new() { m_ElfId = role.elfId };
        Me.dancerVo = role.dancerLvl == 0 ? null : new() { dancerId = role.dancerLvl, Name = role.dancerName };
        Me.spellbookVo = role.spellbookLvl == 0 ? null : new() { m_Lvl = role.spellbookLvl };
        Me.NeedCreateFightSpirit = role.fightSpirit.FirstOrDefault();
        Me.isHaveFightSpirit = Me.NeedCreateFightSpirit != null;
    }

    private static void TakeLove(PRoleAttr role)
    {
        (Me.loveState, Me.loveId) = ((LoveState)role.loveState, role.loveId);
        if (role.loveId != 0) MarryMode.Instance.Firstmarry();
        (Me.loveName, Me.loveTime, Me.loveFaithLvl) = (role.loveName, role.loveTime, role.loveFaithLvl);
    }
}
