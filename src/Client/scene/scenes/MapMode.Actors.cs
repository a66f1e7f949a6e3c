using com.game.module.Convoy;
using com.game.module.marry;
using com.game.module.Trump;

namespace com.world.bases;

// Records of players and elves that come into sight. The spawners hold them from the start; they are filled before they are shown.
public sealed partial class MapMode
{
    private const int Crowd = 10, CrowdWithFriends = 15;
    private const float TenThousandths = 10000;

    /// <summary>In a crowded town only friends and lovers still join. The crowd is counted before anybody of the list has come.</summary>
    public void AddPlayerInMap(List<PMapRole> rolesList)
    {
        var crowd = PlayerMgr.Instance.GetPlayerNum();
        foreach (var role in rolesList)
        {
            if (role.id == MeVo.instance.Id || MarryMode.Instance.IsMarryPlayer(role.id) || IsTooMany(role, crowd)) continue;
            if (MarryMode.Instance.IsMarryCruiseRole(role.id)) continue;
            var player = new PlayerVo { mapId = MeVo.instance.mapId, Id = role.id };
            if (PlayerMgr.Instance.addPlayer(player)) Fill(player, role);
        }
    }

    private static bool IsTooMany(PMapRole role, int crowd) =>
        crowd > Crowd && MapControl.isCityMap && role.loveId != MeVo.instance.Id && (crowd > CrowdWithFriends || FriendMode.Instance.findFriend(role.id) == null);

    private static void Fill(PlayerVo vo, PMapRole role)
    {
        vo.Name = role.name;
        vo.Level = role.level;
        vo.job = role.job;
        vo.sex = role.sex != 0 ? role.sex : (byte)GameConst.SEX_MAN;
        vo.Hp = role.hpFull;
        vo.CurHp = role.hp;
        vo.X = TileConstant.ToWorld(role.x);
        vo.Y = TileConstant.ToWorld(role.y);
        DisplayCreater.DressRole(vo);
        Dress(vo, role);
        vo.fightCamp = role.camp;
        vo.fightPoint = role.fightPoint;
        vo.vip = role.vip;
        vo.campGroup = role.campGroup;
        vo.servId = role.servId;
        vo.loveId = role.loveId;
        vo.loveName = role.loveName;
        vo.loveState = (LoveState)role.loveState;
        vo.guildId = role.guildId;
        vo.guildName = role.guildName;
        vo.guildPosition = role.guildPosition;
        vo.stageLevel = role.stageLevel;
        vo.medalID = role.medal;
        vo.nameColorChange = role.nameBeautify;
        vo.FameTitleId = role.fameLvl;
        vo.Collect = role.collect;
        vo.Score = role.score;
        vo.AchieveLvl = role.achieveLvl;
        vo.Evil = role.evil;
        vo.titleList = role.titleList;
        vo.NeedCreateFightSpirit = role.fightSpirit.FirstOrDefault();
        vo.isHaveFightSpirit = role.fightSpirit.Count > 0;
        Shape(vo, role);
        if (role.battleInfo is [var fight, ..]) vo.setAttrByPOtherDefAttr(fight.attr, true);
        vo.StateFlag = role.state;
        Accompany(vo, role);
        vo.FollowLove = role.loveInfo.FirstOrDefault();
    }

    private static void Dress(PlayerVo vo, PMapRole role)
    {
        vo.OrgWeaponId = role.weapon;
        vo.OrgFashionId = role.fashion;
        vo.OrgWingId = role.wing;
        vo.OrgMaskId = role.rebirthMaskLvl;
        vo.OrgMountId = role.mountId;
        vo.OrgMountGrade = role.mountGrade;
        vo.WeaponId = role.weapon;
        vo.fashionId = role.fashion;
        vo.WingId = role.wing;
        vo.MaskId = role.rebirthMaskLvl;
        vo.WeaponStar = role.weaponStar;
        vo.FashionStar = role.fashionStar;
        vo.WingStar = role.wingAwakeLevel;
        vo.MountStar = role.mountStar;
        vo.MountId = role.mountId;
        vo.MountGrade = role.mountGrade;
        vo.MountSpeed = role.mountSpeed / TenThousandths;
        vo.Refine = role.suitRefine;
    }

    /// <summary>Some go about in the shape of a treasure's pet, others in that of a card.</summary>
    private static void Shape(PlayerVo vo, PMapRole role)
    {
        if (role.cbPet == 0)
        {
            DisplayCreater.CheckChangeCard(vo, role.buffList, null);
            return;
        }
        vo.ChangedBody = true;
        vo.ChangedTriggerType = GameConst.CHANGE_TRIGGER_STORY;
        DisplayCreater.SetPetChangeVo(vo, role.cbPet);
    }

    private static void Accompany(PlayerVo vo, PMapRole role)
    {
        foreach (var pet in role.petList)
        {
            if (!vo.battleTrumpDic.TryGetValue(pet.trumpId, out var trump)) trump = TrumpLogic.CreateTrumpVo(pet.trumpId, pet.grade, 0, 0);
            trump.Id = pet.trumpId;
            trump.Name = $"{pet.trumpId}";
            trump.pTrump?.grade = pet.grade;
            vo.AddLingBaoVO(trump);
            trump.Hp = pet.hpFull;
            trump.CurHp = pet.hp;
        }
        if (role.guard != 0) vo.guardVO = new() { guardID = role.guard };
        if (role.dancerLvl != 0) vo.AddDancerVo(vo.dancerVo = new() { dancerId = role.dancerLvl, Name = role.dancerName });
        if (role.elfId != 0) vo.m_ElfVo = new() { m_ElfId = role.elfId };
        vo.m_ElfNSkillList = role.elfSkill;
    }

    /// <summary>Brings the partner who rides along with a player, where there are mounts. The own player comes by itself.</summary>
    public void AddFllowLovePlayer(PlayerVo playerVo, PMapLove pl)
    {
        if (pl.id == MeVo.instance.Id || !MapParser.Instance.IsShowMount) return;
        PlayerMgr.Instance.addPlayer(new()
        {
            IsFollowLove = true,
            mapId = playerVo.mapId,
            Id = pl.id,
            Name = pl.name,
            Level = 1,
            CurHp = 100,
            Hp = 100,
            job = pl.job,
            fashionId = pl.fashion,
            WingId = pl.wing,
            WingStar = pl.wingAwakeLevel,
            vip = pl.vip,
            loveId = playerVo.Id,
            medalID = pl.medal,
            sex = GameConst.SEX_MAN,
            guardVO = pl.guard != 0 ? new() { guardID = pl.guard } : null,
        });
    }

    /// <summary>Elves stand on the corner of their tile.</summary>
    public void AddElfInMap(List<PMapFairy> list)
    {
        foreach (var elf in list)
        {
            ElfMgr.Instance.AddDisplay(new()
            {
                Id = elf.roleId, ElfId = elf.fairyId, X = elf.x * TileConstant.TILE_SIZE, Y = elf.y * TileConstant.TILE_SIZE,
                Name = elf.name + LanguageManager.GetWord("MapMode_700"), RobbedTimes = elf.robbedTimes, robRoles = elf.robRoles,
                Hp = elf.hpFull, CurHp = elf.hp, guildId = elf.guildId,
            });
            if (elf.roleId == MeVo.instance.Id) ConvoyMode.Instance.DataUpdate(ConvoyMode.UPDATE_MY_ELF_HP);
        }
    }
}
