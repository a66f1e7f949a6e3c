namespace com.game.module.Melee;

/// <summary>A small melee that the client plays alone: five weak robots, each for itself, and the player's fifth kill wins.</summary>
public sealed partial class LuanDouMiniMode : BaseMode<LuanDouMiniMode>
{
    public const int RobotNum = 5, SUCC_COND_KILL_NUM = 5;
    public const float RobotAttrRatio = 0.3f, ReliveTime = 5;

    private const float LeastAttrRatio = 0.1f;
    private const int FirstCamp = 10, PlainBlows = 3;
    private static readonly byte[] jobArr = [1, 2, 3];

    private readonly Lifetime revivals = new();
    private List<SysTitleVo> titleList = [];
    private ulong RobotID = 1000;

    /// <summary>Each robot's record without buffs, by its id.</summary>
    public Dictionary<ulong, PlayerVo> playerVoMap { get; } = [];

    private static PVPLuanDouMode Melee => PVPLuanDouMode.Instance;

    public void Start()
    {
        CreateRobot();
        titleList = [.. BaseDataMgr.instance.GetDataListByType<SysTitleVo>().Where(static row => row.type == TitleConst.TYPE_LUANDOU).OrderBy(static row => row.id)];
    }

    public void CreateRobot()
    {
        Melee.battleInfo = new() { roleNum = 1 };
        playerVoMap.Clear();
        AddRobot(RobotNum);
    }

    public void AddRobot(int roleNum)
    {
        var fighters = Melee.battleInfo!.roleNum += (byte)roleNum;
        for (var i = 0; i < roleNum; i++)
        {
            var id = ++RobotID;
            var camp = (byte)(i + fighters + FirstCamp);
            var job = jobArr[i < jobArr.Length ? i : Randomizer.Range(0, jobArr.Length)];
            var share = Randomizer.Range(LeastAttrRatio, RobotAttrRatio);
            playerVoMap[id] = Robot(id, camp, job, share);
            PlayerMgr.Instance.addPlayer(Robot(id, camp, job, share));
        }
        Melee.DataUpdate(PVPLuanDouMode.UPDATE_BATTLE_INFO);
    }

    public void OnePlayerDeth(PlayerDisplay player)
    {
        if (!MapParser.Instance.IsLuanDouMini || Melee.battleInfo is not { } record || player.Controller is not { } body) return;
        if (player.GetVo() is { IsMe: true }) record.dead++;
        else if (body.killer != AppMap.Instance.me) ReliveLater(player);
        else if (++record.kill == SUCC_COND_KILL_NUM) Over();
        else
        {
            if (record.kill < titleList.Count) Melee.MyTitle = titleList[record.kill].id;
            ReliveLater(player);
        }
        Melee.DataUpdate(PVPLuanDouMode.UPDATE_BATTLE_INFO);
    }

    public void OnLuanDouMiniPlayerRelive(object? parm)
    {
        if (parm is not PlayerDisplay { Controller: not null, playerVo: { } record } robot) return;
        record.CurHp = record.Hp;
        robot.Pos(record.X, record.Y);
        robot.Relive();
    }

    public void Over()
    {
        CopyClearManager.Instance.LuanDouMiniOver();
        CopyMode.Instance.RequestResult(0);
    }

    public void Dispose()
    {
        foreach (var id in playerVoMap.Keys) PlayerMgr.Instance.removePlayer(id, delay: false, isRemoveLoveFollow: true);
        if (playerVoMap.Count > 0) Melee.battleInfo = null;
        playerVoMap.Clear();
        DisposeReliveTimer();
    }

    public void DisposeReliveTimer() => revivals.End();

    [At(Opponents.OfflineMelee)]
    private static bool StartOnItsMap()
    {
        if (MapParser.Instance.IsLuanDouMini) Instance.Start();
        return MapParser.Instance.IsLuanDouMini;
    }

    [At(InstanceWon.OfflineMelee)]
    private static void DisposeOnItsMap()
    {
        if (MapParser.Instance.IsLuanDouMini) Instance.Dispose();
    }

    private void ReliveLater(PlayerDisplay robot) => revivals.After(ReliveTime, () => OnLuanDouMiniPlayerRelive(robot));

    /// <param name="share">Of the player's attributes.</param>
    private static PlayerVo Robot(ulong id, byte camp, byte job, float share)
    {
        var (me, calling) = (MeVo.instance, BaseDataMgr.instance.GetDataById<SysRoleBaseInfoVo>(job)!);
        var robot = new PlayerVo
        {
            Id = id, Name = "", fightCamp = camp, isMachine = true, job = job, Level = me.Level, mapId = me.mapId, X = me.X, Y = me.Y,
            ModelID = calling.Model, ClothUrl = DisplayCreater.ModelUrl("Role", calling.Model), WeaponId = (uint)calling.weapon,
        };
        robot.setAttrWithDiv(me, 1 / share, false);
        robot.CurHp = robot.Hp;
        robot.CurMp = robot.Mp;
        robot.SetSkillList([.. StringUtils.GetArrayStringToInt(calling.SkillList).Skip(PlainBlows).Select(static skill => (uint)skill)]);
        return robot;
    }
}
