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
        SkillMode.Existing?.ForgetSkillList(); // one may have risen as the link broke
        GoodsMode.Instance.capacity = role.bagCount;
        WarehouseMode.Instance.capacity = role.storeCount;
        Me.DataUpdate(0);
    }

    private static void TakeWho(PRoleAttr role)
    {
        Me.Id = role.id;
        Me.Name = role.name;
        Me.sex = role.sex;
        Me.job = role.job;
        Me.nation = role.nation;
        Me.servId = role.servId;
        Me.Level = role.level;
        Me.RebirthLevel = role.rebirthLvl;
        Me.exp = role.exp;
        Me.expFull = role.expFull;
        Me.vip = role.vip;
        Me.skills = role.skills;
        Me.refineSkills = role.skillRefine;
        Me.BuffList = role.buffList;
        Me.hasCombine = role.hasCombine;
        Me.EquipSet = role.equipSet;
        Me.EquipSetList = role.equipSetList;
    }

    private static void TakePurses(PRoleAttr role)
    {
        Me.gold = role.gold;
        Me.diamond = role.diam;
        Me.bindingDiamond = role.diamBind;
        Me.magicCrystal = role.magicCrystal;
        Me.arenaCoin = role.arena;
        Me.repu = role.repu;
        Me.expedition = role.expedition;
        Me.vigour = role.vigour;
        Me.vigourFull = role.vigourFull;
    }

    private static void TakeLooks(PRoleAttr role)
    {
        Me.photoFrameID = role.photoFrame;
        Me.customFace = role.customFace;
        Me.custom_icon = role.customIcon;
        Me.nameColorChange = role.nameBeautify;
        Me.WeaponId = Me.OrgWeaponId = role.weapon;
        Me.WeaponStar = (byte)role.weaponStar;
        Me.fashionId = Me.OrgFashionId = role.fashion;
        Me.WingId = Me.OrgWingId = role.wing;
        Me.MaskId = Me.OrgMaskId = role.rebirthMaskLvl;
        Me.WingStar = role.wingAwakeLevel;
        Me.Refine = role.suitRefine;
        Me.MountStar = role.mountStar;
        Me.MountId = Me.OrgMountId = role.mountId;
        Me.MountGrade = Me.OrgMountGrade = role.mountGrade;
        Me.MountSpeed = role.mountSpeed / 10000f;
    }

    private static void TakeStanding(PRoleAttr role)
    {
        Me.medalID = role.medal;
        Me.FameTitleId = role.fameLvl;
        Me.AchieveLvl = role.achieveLvl;
        Me.stageLevel = role.stageLevel;
        Me.pkMode = role.pkMode;
        Me.Evil = role.evil;
        Me.campGroup = role.campGroup;
        Me.charm = role.charm;
        Me.fightPoint = role.attr.fightPoint;
        Me.titleList = role.titleList; // last: it shows the rest with it
    }

    private static void TakeGuild(PRoleAttr role)
    {
        Me.guildName = role.guildName;
        Me.guildPosition = role.guildPosition;
        if (role.guildId == Me.guildId) return;
        Me.guildId = role.guildId;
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
        Me.loveState = (LoveState)role.loveState;
        Me.loveId = role.loveId;
        if (role.loveId != 0) MarryMode.Instance.Firstmarry();
        Me.loveName = role.loveName;
        Me.loveTime = role.loveTime;
        Me.loveFaithLvl = role.loveFaithLvl;
    }
}
