using System.Globalization;
using com.game.consts;
using com.game.data;
using com.game.Public.core;
using com.game.utils;
using com.game.vo;
using Lanternvale.Engine;

namespace com.game.manager;

/// <summary>Answers that need a whole table. What is asked often is worked out once and kept.</summary>
public sealed partial class BaseDataMgr
{
    private const int MonsterElement = 5;
    private const int NoVipLevel = 10000;

    /// <summary>Daily goals that stay hidden while a store reviews the game.</summary>
    private static readonly int[] HiddenInReview = [4, 9, 17, 18];

    private Dictionary<uint, uint>? compositeRelations;
    private readonly Dictionary<uint, uint> compositeRelations_power = [];
    private List<int>? adventureLevelList;
    private Dictionary<uint, int>? wildBossMaxHarmDic;
    private Dictionary<ContractType, List<SysContractVo>>? contractDic;

    /// <summary>Each material with the item that is composed from it.</summary>
    public Dictionary<uint, uint> getCompositeRelations()
    {
        if (compositeRelations is not null)
            return compositeRelations;

        var relations = new Dictionary<uint, uint>();
        foreach (var item in Rows<SysItemVo>())
        {
            if (StringUtils.GetArrayStringToInt(item.formula) is [var material, _, _]
                && !relations.TryAdd((uint)material, item.unikey))
                Log.Error($"SysItemVo formula 存在多个合成公式：{material}");
        }
        return compositeRelations = relations;
    }

    /// <summary>The same for powers. None is composed: the design file has no table of them.</summary>
    public Dictionary<uint, uint> getCompositeRelations_power() => compositeRelations_power;

    public Dictionary<ContractType, List<SysContractVo>> GetContractDic() =>
        contractDic ??= Rows<SysContractVo>().GroupBy(row => (ContractType)row.type).ToDictionary(group => group.Key, group => group.ToList());

    /// <summary>The adventure of this id for the player's level.</summary>
    public SysAdventure? GetAdventure(uint id)
    {
        adventureLevelList ??= [.. Rows<SysAdventure>().Select(row => row.level).Distinct()];
        if (adventureLevelList.Count == 0)
            return null;
        return Find<SysAdventure>(Key(id, GameConst.GetLevelFromList(MeVo.instance.Level, adventureLevelList)));
    }

    /// <summary>About the most damage that the map's wild boss deals: no two askers hear quite the same.</summary>
    public int WildBossMaxHarm(uint mapID)
    {
        if (wildBossMaxHarmDic is null)
        {
            var harm = new Dictionary<uint, int>();
            foreach (var boss in Rows<SysWildBossVo>())
                harm[(uint)boss.map] = boss.max_harm;
            wildBossMaxHarmDic = harm;
        }
        return (int)(wildBossMaxHarmDic.GetValueOrDefault(mapID) * (1 + Randomizer.Range(-0.05f, 0.05f)));
    }

    /// <summary>The kinds of monster placed on a map of the map data set; none when there is no such map.</summary>
    public List<uint> GetSceneMonList(uint resoureId) =>
        [.. (GetMapDataVo(resoureId)?.elements ?? []).Where(element => element.itemType == MonsterElement)
            .Select(element => (uint)element.id).Distinct()];

    /// <summary>The monsters of all map data that a map is made of, each once when <paramref name="uniq"/>.</summary>
    public uint[] GetMapMonList(uint mapId, bool uniq)
    {
        if (GetMapVo(mapId) is not { } map)
            return [];
        var monsters = StringUtils.GetValueListFromString1(map.resource)
            .SelectMany(part => GetSceneMonList(Number(part.Split(',')[0])));
        return [.. uniq ? monsters.Distinct() : monsters];
    }

    /// <summary>What to load ahead for a map, for the player's job.</summary>
    public List<SysReadyLoadVo> GetScenePreLoadList(uint mapId, int subtype) =>
        [.. Rows<SysReadyLoadVo>().Where(row => row.maintype == 1 && row.subtype == subtype
            && (Number(row.mainid) == mapId || Number(row.mainid) == 0)
            && (row.job == MeVo.instance.job || row.job == 0))];

    public bool ContainsType(string vipType, string type) => StringUtils.GetValueListFromString(vipType, ',').Contains(type);

    /// <summary>The lowest VIP level with this privilege; 10000 when none has it.</summary>
    public int GetVIPLowestGrade(int type) =>
        Rows<SysVipDroitVo>().Where(row => row.type == type).Select(row => row.vip).Append(NoVipLevel).Min();

    public List<SysDailyGoalVo> GetDailyGoalVoList() =>
        [.. Rows<SysDailyGoalVo>().Where(row => GameConfig.FuncMode != FUNCTION_MODE.TW_CHECK || !HiddenInReview.Contains(row.id))];

    public List<SysTitleVo> GetTitleListByType(int type) => [.. Rows<SysTitleVo>().Where(row => row.type == type)];
    public List<SysGiftVo> GetGiftListByID(int id) => [.. Rows<SysGiftVo>().Where(row => row.id == id)];
    public List<SysGiftVo> GetGiftPackList() => [.. Rows<SysGiftVo>()];
    public List<SysGuideVo> GetGuideVoList() => [.. Rows<SysGuideVo>()];
    public List<SysThroughVo> GetTowerList() => [.. Rows<SysThroughVo>()];

    /// <summary>The tower floor on a map: the last one, when several share it.</summary>
    public SysThroughVo? GetTowerID(uint mapID) =>
        GetTower((uint)(Rows<SysThroughVo>().LastOrDefault(floor => floor.map_id == mapID)?.id ?? 0));

    /// <summary>The skills that a job begins with; a skill without a row leaves its place empty.</summary>
    public List<SysSkillBaseVo?> GetBaseSkillByJob(uint jobId) =>
        [.. StringUtils.GetValueListFromString(GetSysRoleBaseInfo(jobId)?.SkillList ?? "", ',').Select(id => GetSysSkillBaseVo(Number(id)))];

    /// <summary>The levels of the first nine lucky draws; places without a draw are 0.</summary>
    public uint[] GetSysChoujiangLevel()
    {
        var levels = new uint[9];
        foreach (var (place, row) in Rows<SysChouJiangReward>().Take(levels.Length).Index())
            levels[place] = row.unikey - 1000;
        return levels;
    }

    public uint[] GetSysChoujiangLevel(int type) =>
        [.. Rows<SysChouJiangReward>().Where(row => row.type == type).Select(row => (uint)row.lvl)];

    private static uint Number(string text) => uint.Parse(text, CultureInfo.InvariantCulture);
}
