using System.Numerics;

namespace com.game.module.RefinePlace;

/// <summary>A raid on a manor: treasures against treasures, with both masters out of sight. The client fights it out and tells who has won.</summary>
public sealed partial class ZiFuFightHelpClass : Singleton<ZiFuFightHelpClass>
{
    /// <summary>The health that a treasure gains for a raid.</summary>
    public const ulong Stamina = 50_000;

    private const int ziFuRolePos = 2_000_000;

    private static readonly (int X, int Y)[] bronPos = [(11, 24), (34, 27)];
    private static readonly (int X, int Y) EnemyBornPos = (25, 11);

    private SceneObject? cameraTarget, meBornPosGo, enemyBornPosGo;
    private bool check;

    public uint cameraFollowPetId { get; private set; }

    private static PlayerVo? Enemy => ZiFuMode.Instance.enemyPlayerVo;

    /// <summary>The leader of a set and its assists, each in a row of its own: at a manor they all fight.</summary>
    public static LingBaoGroupVO FormationOf(TRUMP_GROUP_TYPE type)
    {
        uint[] members = LingBaoGroupMode.Instance.GetGroupData(type) is { } set ? [set.mainId, .. set.assistList.Select(static assist => assist.val)] : [];
        return new() { groupType = type, group = [[.. members.Select(id => new LingBaoGroupItemVO(type, 0, 0) { lingbaoID = id })]] };
    }

    /// <summary>Away from its master a treasure has no attack of its own, and strikes by its power.</summary>
    public static uint BlowOf(ulong power) => (uint)Math.Min(12 * power, int.MaxValue);

    public PlayerVo createEnemyVo(ZifuAttackMsg_60_10 msg)
    {
        var me = MeVo.instance;
        var enemy = new PlayerVo
        {
            mapId = me.mapId, Name = msg.name, Level = msg.lvl, Hp = 1, CurHp = 1, job = msg.job, X = ziFuRolePos, Y = ziFuRolePos, sex = 1, titleList = [],
            WeaponId = me.WeaponId, fightCamp = (byte)(me.fightCamp + 2), fightPoint = 1000,
        };
        enemy.SetUnbeatFlag();
        foreach (var pet in msg.trumpList.Select(DefenderOf).OfType<TrumpVo>())
        {
            pet.PlayerRoleId = enemy.Id;
            enemy.AddLingBaoVO(pet);
        }
        return enemy;
    }

    /// <summary>Without treasures to attack with nothing happens, and the server's time runs out.</summary>
    public void StartFight()
    {
        var (me, fighters) = (MeVo.instance, FormationOf(TRUMP_GROUP_TYPE.ZiFuAttack).GetZiFuLingBaoList());
        if (fighters is [] || Enemy is not { } enemy || AppMap.Instance.me is not { } hero) return;
        me.ClearLingBaoList();
        foreach (var pet in fighters)
        {
            pet.Hp += Stamina;
            pet.AttPMin = pet.AttPMax = pet.AttMMin = pet.AttMMax = BlowOf(pet.fight);
            me.AddLingBaoVO(pet);
        }
        foreach (var pet in fighters.Concat(enemy.lingBaoList))
        {
            pet.CurHp = pet.Hp;
            BuffMode.Instance.SaveTrumpBaseAttr(pet);
        }

        var tile = bronPos[Randomizer.Range(0, bronPos.Length)];
        var born = Put(ref meBornPosGo, nameof(meBornPosGo), tile);
        var target = Put(ref cameraTarget, nameof(cameraTarget), tile);
        SetCameraFollowPet(TrumpVo.long2int(fighters[0].Id));
        MyCamera.Instance?.MeTransform = target;
        hero.ResetAllPet(born);
        me.SetUnbeatFlag();
        hero.NoBeFind = true;
        hero.setVisible(false, false);
        PlayerMgr.Instance.addPlayer(enemy);
        setStartCheck(true);
        if (ZiFuCopyTipsView.Existing is { IsOpened: true } hud) hud.showFightInfo();
    }

    /// <summary>The opponent's model has come.</summary>
    public void playerCreateOver(PlayerDisplay display)
    {
        display.NoBeFind = true;
        display.setVisible(false, true);
        display.ResetAllPet(Put(ref enemyBornPosGo, nameof(enemyBornPosGo), EnemyBornPos));
    }

    public void Update()
    {
        if (check) checkFightResult();
        moveCameraFollowPet();
    }

    /// <summary>When both sides fall at once, the attacker has won. After a lost link the raiders come anew with the scene.</summary>
    public void checkFightResult()
    {
        if (!MapParser.Instance.IsZiFuFight || MapMode.IsChangingScene || enemyLive() && selfLive()) return;
        ZiFuControl.Instance.sendAttackResult((byte)(enemyLive() ? 0 : 1));
        setStartCheck(false);
    }

    public bool enemyLive() => Enemy != null && AnyStands(Enemy);

    public bool selfLive() => AnyStands(MeVo.instance);

    public void setStartCheck(bool boo) => check = boo;

    public void SetCameraFollowPet(uint petId)
    {
        cameraFollowPetId = petId;
        moveCameraFollowPet();
    }

    public void moveCameraFollowPet()
    {
        if (AppMap.Instance.me is not { PetList: [{ Controller: not null }, ..] pets } || !cameraTarget.Exists) return;
        foreach (var pet in pets)
            if (pet.Vo?.Id == cameraFollowPetId) cameraTarget.Transform.Position = pet.GoBase.Transform.Position;
    }

    public void fightResult(bool win)
    {
        setStartCheck(false);
        if (ZiFuCopyTipsView.Existing is { IsOpened: true } hud) hud.openResultView(win);
    }

    public void onExitFightMap()
    {
        setStartCheck(false);
        foreach (var mark in (SceneObject?[])[cameraTarget, meBornPosGo, enemyBornPosGo]) mark?.Destroy();
    }

    private static bool AnyStands(PlayerVo side) => side.lingBaoList.Exists(static pet => pet.CurHp > 0);

    private static TrumpVo? DefenderOf(PTrumpSetInfo info) => TrumpLogic.GeneralActiveTrumpVo(new PTrumpActive
    {
        trumpId = info.trumpId, star = info.evolution, grade = info.quality, fightPoint = info.fightPoint, normalSkills = info.skills, attr = info.attr,
        talentSkills = BaseDataMgr.instance.Find<SysTrumpVo>(info.trumpId) is { } row ? [row.talent_skill] : [],
    });

    private static Transform Put(ref SceneObject? mark, string name, (int X, int Y) tile)
    {
        if (!mark.Exists) mark = new(name);
        mark.Transform.Position = new Vector3(TileConstant.ToWorld(tile.X), 0, TileConstant.ToWorld(tile.Y));
        return mark.Transform;
    }

    [At(Defeat.RefinePlace)]
    private bool LoseOnTime()
    {
        if (!MapParser.Instance.IsZiFuFight) return false;
        fightResult(false);
        return true;
    }
}
