namespace com.game.consts;

/// <summary>Numbers of skills, and the order in which a player has them.</summary>
public static partial class SkillConst
{
    private static readonly uint[][] NormalAttacks = [[10001, 10002, 10003], [20001, 20002], [30001, 30002, 30003]];

    /// <summary>Where the button without a skill comes in the second job's list.</summary>
    private const int EmptyPlace = 3;

    /// <summary>Skills that move the actor.</summary>
    public static readonly List<uint> CHANGE_POSITION_GROUPS = [311, 131];

    /// <summary>The group whose skill and refinement count for all normal attacks of a job.</summary>
    public static readonly Dictionary<uint, uint> normalSkillGroupConvertDic = new()
    {
        [101] = 104, [102] = 104, [103] = 104, [201] = 203, [202] = 203, [301] = 304, [302] = 304, [303] = 304,
    };

    /// <summary>The normal attacks of a player's job with the learned skills behind them.</summary>
    public static List<uint> AddNomalSkillList(BaseRoleVo pvo)
    {
        if (pvo.job is < GameConst.JOB_JIAN or > GameConst.JOB_CHIKE) return [];
        List<uint> list = [.. NormalAttacks[pvo.job - 1], .. pvo.skills];
        if (pvo.job == GameConst.JOB_FASHI && list.Count >= EmptyPlace) list.Insert(EmptyPlace, 0);
        return list;
    }

    /// <summary>The skill that stands for the normal attacks of a group.</summary>
    public static SysSkillBaseVo? GetSkillByGroup(uint group) => group switch
    {
        104 => BaseDataMgr.instance.GetSysSkillBaseVo(10004),
        203 => BaseDataMgr.instance.GetSysSkillBaseVo(20003),
        304 => BaseDataMgr.instance.GetSysSkillBaseVo(30004),
        _ => null,
    };
}
