namespace com.game.module.Defence;

// Who may come along, page by page, and who does.
public sealed partial class GuardMode
{
    public const int NUM_PER_PAGE = 6;

    /// <summary>The flag of one who has helped today already.</summary>
    public const byte Summoned = 1;

    public List<PDefendTeammate> allTeammates { get; } = [];
    public PDefendTeammate?[] selectTeammates { get; } = new PDefendTeammate?[3];

    /// <summary>Pages received, pages shown, and pages that the server has.</summary>
    public byte curPage { get; private set; }
    public byte curPageShow { get; set; }
    public byte sumPage { get; private set; } = 1;
    public bool bApplying { get; set; }

    /// <summary>Those who come along, also when the player is back after a lost link.</summary>
    public List<PlayerVo> teammateAttrs { get; private set; } = [];

    /// <summary>The same once more, untouched by buffs; their places are the tiles of their posts.</summary>
    public List<PlayerVo> baseTeammateAttrs { get; private set; } = [];

    /// <summary>Shows a further page, and asks for it if it has not come yet.</summary>
    public void ApplyTeammateInfo()
    {
        if (curPageShow < curPage)
        {
            bApplying = true;
            curPageShow++;
            DataUpdate(UPDATE_GUARD_TEAMMATE_INFO);
            bApplying = false;
        }
        else if (!bApplying && curPage < sumPage)
        {
            bApplying = true;
            Lifetimes.Player.Ask<DungeonDefendGuildTeammateListMsg_8_34>(Module_8.write_8_34((byte)(curPage + 1)), failed: () => bApplying = false);
        }
    }

    /// <summary>A page that does not follow on is dropped.</summary>
    public void UpdateGuardTeammateInfo(byte page, byte pageSum, List<PDefendTeammate> list)
    {
        curPage = page;
        sumPage = pageSum;
        curPageShow++;
        if (allTeammates.Count != NUM_PER_PAGE * (page - 1)) return;
        allTeammates.AddRange(list);
        DataUpdate(UPDATE_GUARD_TEAMMATE_INFO);
    }

    /// <summary>The slot's own choice, and then those who are in no slot.</summary>
    public List<PDefendTeammate> GetCanFights(int index)
    {
        List<PDefendTeammate> offered = selectTeammates[index] is { } chosen ? [chosen] : [];
        foreach (var mate in allTeammates)
        {
            if (!IsChosen(mate)) offered.Add(mate);
            if (offered.Count >= NUM_PER_PAGE * curPageShow) break;
        }
        return offered;
    }

    /// <summary>Who has helped yesterday may help again.</summary>
    [At(Moment.NewDay)]
    private void RenewHelpers()
    {
        foreach (var mate in allTeammates) mate.flag = 0;
        DataUpdate(UPDATE_GUARD_TEAMMATE_INFO);
    }

    public PDefendTeammate? GetDefendInfo(ulong roleId) => allTeammates.Find(mate => mate.roleId == roleId);

    /// <summary>A slot is empty although somebody could fill it.</summary>
    public bool CheckNeedTips() => selectTeammates.Contains(null) && allTeammates.Exists(mate => mate.flag != Summoned && !IsChosen(mate));

    public PlayerVo? GetBaseAttr(ulong roleId) => baseTeammateAttrs.Find(mate => mate.Id == roleId);

    public void UpdateTeammateAttr(List<PRobot> allTeammates)
    {
        teammateAttrs = [];
        baseTeammateAttrs = [];
        foreach (var robot in allTeammates)
        {
            var known = GetDefendInfo(robot.userid);
            UpdateTeammateAttr(robot.userid, robot.skills, robot.attr, robot.weapon, robot.fashion, robot.wing,
                robot.weaponStar, known?.fashionStar ?? 0, known?.wingAwakeLevel ?? 0, robot.trumpList, robot.x, robot.y, robot.skillRefine);
        }
    }

    /// <param name="trumpList">Their treasures stay at home.</param>
    public void UpdateTeammateAttr(ulong roleId, List<uint> skills, PBaseAttr recRoleBaseAttr, uint weaponId, uint fashionId, uint wingId,
        byte weaponStar, byte fashionStar, byte wingStar, List<PTrumpActive> trumpList, ushort posX, ushort posY, List<uint> skillRefine)
    {
        if (GetDefendInfo(roleId) is not { } mate)
        {
            Log.Error($"The server sends {roleId} into the defence, who was never offered");
            return;
        }
        teammateAttrs.Add(Record());
        baseTeammateAttrs.Add(Record());

        PlayerVo Record()
        {
            var player = VoUtils.ToPlayerVo(new PRobot
            {
                userid = roleId, name = mate.name, job = mate.job, sex = mate.sex, lvl = mate.level, fightpoint = mate.fightPoint, attr = recRoleBaseAttr,
                weapon = weaponId, fashion = fashionId, wing = wingId, weaponStar = weaponStar, skills = [.. skills], skillRefine = [.. skillRefine],
            })!;
            player.X = posX;
            player.Y = posY;
            player.FashionStar = fashionStar;
            player.WingStar = wingStar;
            player.fightCamp = MeVo.instance.fightCamp;
            return player;
        }
    }

    private bool IsChosen(PDefendTeammate mate) => Array.Exists(selectTeammates, chosen => chosen?.roleId == mate.roleId);
}
