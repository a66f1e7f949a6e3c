/*
 * Gives the design rows named access by turning each request into a key for the row cache or the
 * table. A single id is the key itself, while rows that depend on two numbers go through `Key`
 * first. The row getters answer null for an absent key but throw when the table or the design data
 * as a whole is absent. `GetMapDataVo` draws instead on the two dictionaries that `initMapData`
 * fills, so it needs that call beforehand.
 */
using com.game.data;
using com.world.bases;

namespace com.game.manager;

/// <summary>The rows that are asked for most, by name. <c>GetDataById</c> remembers a missing row, <c>Find</c> does not.</summary>
public sealed partial class BaseDataMgr
{
    public SysItemVo? getGoodsVo(uint id) => GetDataById<SysItemVo>(id);
    public SysEquipVo? getEquipVo(uint id) => GetDataById<SysEquipVo>(id);
    public SysMapVo? GetMapVo(uint id) => GetDataById<SysMapVo>(id);
    /// <summary>
    /// Buff 12 at level 3 is searched as 12 * 100 + 3 = 1203, and a miss is recorded under that
    /// combined number.
    /// </summary>
    public SysBuffVo? GetSysBuffVo(uint id, uint level) => GetDataById<SysBuffVo>(Key(id, level));

    /// <summary>
    /// The first `Find` for a class copies its table into a typed dictionary, which serves later
    /// calls until `data` is replaced.
    /// </summary>
    public SysErrorCodeVo? GetErrorCodeVo(uint id) => Find<SysErrorCodeVo>(id);
    public SysMonsterVo? getSysMonsterVo(uint id) => Find<SysMonsterVo>(id);
    public SysMonsterAiVo? getMonsterAiVo(uint id) => Find<SysMonsterAiVo>(id);
    public SysMonsterAdaptRuleVo? GetMonsterAdapt(uint id) => Find<SysMonsterAdaptRuleVo>(id);
    public SysNpcVo? GetNpcVoById(uint id) => Find<SysNpcVo>(id);
    public SysNpcVo? GetNpcVoById(ulong id) => GetNpcVoById((uint)id);
    public SysSkillBaseVo? GetSysSkillBaseVo(uint id) => Find<SysSkillBaseVo>(id);
    public SysSkillActionVo? GetSysSkillActionVo(uint id) => Find<SysSkillActionVo>(id);
    public SysRoleBaseInfoVo? GetSysRoleBaseInfo(uint jobId) => Find<SysRoleBaseInfoVo>(jobId);
    public SysTask? GetSysTaskVo(uint id) => Find<SysTask>(id);
    public SysDungeonTreeVo? GetSysDungeonTree(uint id) => Find<SysDungeonTreeVo>(id);
    public SysDungeonRewardVo? GetSysDungeonReward(uint id) => Find<SysDungeonRewardVo>(id);
    public SysThroughVo? GetTower(uint id) => Find<SysThroughVo>(id);
    public SysDailyGoalVo? GetDailyGoalVo(uint id) => Find<SysDailyGoalVo>(id);
    public SysRumor? GetSysRumor(uint id) => Find<SysRumor>(id);
    public SysVipInfoVo? GetVIPInfoVo(uint id) => Find<SysVipInfoVo>(id);
    public SysPriceVo? GetSysPriceVos(uint type) => Find<SysPriceVo>(type);
    public SysPurify? GetSysPurifyVoByStar(uint star) => Find<SysPurify>(star);
    public SysMedicineVo? getMedicineVoList(uint id) => Find<SysMedicineVo>(id);
    public SysTrumpVo? GetSysTrump(uint id) => Find<SysTrumpVo>(id);
    public SysTrumpAdvance? GetSysTrumpAdvance(uint id) => Find<SysTrumpAdvance>(id);
    public SysDancerAdvanceVo? GetSysDancerAdvance(uint id) => Find<SysDancerAdvanceVo>(id);

    public SysChouJiangReward? GetSysChoujiangVo(int type, int lel) => Find<SysChouJiangReward>(Key(type, lel));
    public SysStoresVo? GetStoreVo(byte type, uint level) => Find<SysStoresVo>(Key(type, level));
    public SysJobDamageRatioVo? GetJobDamageRatio(uint job1, uint job2) => Find<SysJobDamageRatioVo>(Key(job1, job2));
    public SysGiftVo? GetGiftPack(int id, int type) => Find<SysGiftVo>(Key(id, type));
    public SysVipDroitVo? GetGrowFreeTime(uint vipLevel, uint RightType) => Find<SysVipDroitVo>(Key(vipLevel, RightType));
    public SysContractVo? GetContractVO(int type, int level) => Find<SysContractVo>(Key(type, level));
    public SysMagicLoopVo? GetSysMagicLoopVo(ushort id, byte pointId) => Find<SysMagicLoopVo>(Key(id, pointId));

    // The design file has no tables of colours and treasures.
    public SysColorVo? getColorVo(uint id) => GetDicByType<SysColorVo>()?.GetValueOrDefault(id) as SysColorVo;
    /// <summary>
    /// Goes through `GetDicByType`, so an absent table gives null here where `Table` would throw.
    /// </summary>
    public DesignTable? GetSysTreasureDic() => GetDicByType<SysTreasure>();

    /// <summary>
    /// Tests the key alone, so an unknown id is an ordinary answer and leaves no entry in
    /// `nullTable`, unlike `getGoodsVo`.
    /// </summary>
    public bool IsItem(uint id) => Table<SysItemVo>().ContainsKey(id);
    /// <summary>
    /// The row count stands for the highest level, which holds only while the keys run from 1
    /// without gaps: 1 to 12 give 12, but 0 to 12 would give 13.
    /// </summary>
    public int GetPurifyMaxLv() => Table<SysPurify>().Count;
    public DesignTable GetSysOpenFunction() => Table<SysFunctionOpen>();

    /// <summary>The map with its tile grid attached.</summary>
    public MapDataVo? GetMapDataVo(uint id)
    {
        // Data that was never loaded is an error, whereas an unknown map id below is a recorded
        // miss.
        if (mapDict is null || tileDict is null)
            throw new InvalidOperationException("The map data set has not been loaded");
        if (!mapDict.TryGetValue(id, out var map))
        {
            RecordMiss(nameof(MapDataVo), id);
            return null;
        }
        // The grid is searched only while the map has none. Maps with the same `imageLinkId`
        // receive the same array, so a change to one map's tiles shows in the others.
        map.tiles ??= tileDict.TryGetValue(map.imageLinkId, out var tiles)
            ? tiles
            : throw new KeyNotFoundException($"Map data {id} names the tile grid {map.imageLinkId}, which does not exist");
        return map;
    }

    /// <summary>
    /// Some tables are keyed by two numbers. The second one has two digits:
    /// one of 100 or more reaches the rows of a later first number.
    /// </summary>
    private static uint Key(long first, long second) => unchecked((uint)(first * 100 + second));
}
