namespace com.game.module.Trump;

/// <summary>The kinds of battle for which a formation is kept.</summary>
public enum TRUMP_GROUP_TYPE { First = 1, Second, Temp, NORMAL, FENG_YUN_BANG, DOU_ZHAN_FA_CHANG, DianFengDuiJue, ZiFuDefense, ZiFuAttack }

/// <summary>The formation sets, and the treasures that are out with the player.</summary>
public sealed partial class LingBaoGroupMode : BaseMode<LingBaoGroupMode>
{
    public const int UPDATE_PET_ACTIVE = 1, UPDATE_PET_GROUP = 9001, groupNum = 2, groupItemNum = 2;

    public Dictionary<TRUMP_GROUP_TYPE, PTrumpSet> groupDic { get; } = [];

    /// <summary>For each of the player's own groups, the treasures of the battle screen's bar.</summary>
    public List<List<TrumpVo?>> PetGroup { get; } = [];

    public List<TrumpVo> lingbaoVoList { get; private set; } = [];
    public List<TrumpVo> trumpVoList { get; private set; } = [];
    public List<List<LingBaoGroupConfigVO>> groupConfig { get; private set; } = [];

    /// <summary>None until the server has told.</summary>
    public List<PTrumpActive>? activeTrumpList { get; private set; }

    public bool IsOut(uint trumpId) => activeTrumpList?.Exists(pet => pet.trumpId == trumpId) == true;

    public static int GetGroupIndex(byte group, byte set) => (group - 1) * groupItemNum + set - 1;

    public void initConfig() => groupConfig =
    [
        [new(9, ""), new(40, Word("LingBaoGroupMode_100"))],
        [new(50, Word("LingBaoGroupMode_200")), new(55, Word("LingBaoGroupMode_300"))],
    ];

    /// <summary>Opens the groups before <paramref name="group"/>, and so many rows of that one.</summary>
    public void SetGroupOpenState(int group, int set)
    {
        foreach (var (index, rows) in groupConfig.Take(group).Index())
        foreach (var (place, row) in rows.Index())
            row.isOpen = index + 1 < group || place < set;
    }

    public PTrumpSet? GetGroupData(TRUMP_GROUP_TYPE type) => groupDic.GetValueOrDefault(type);

    public PTrumpSet CreateGorup(TRUMP_GROUP_TYPE type) => new() { set = (byte)type, assistList = [] };

    public void AdjustGroupData(TrumpAdjustSetMsg_38_7 msg)
    {
        var type = (TRUMP_GROUP_TYPE)msg.set;
        if (msg.code != 0) ErrorCodeManager.ShowError(msg.code);
        else
        {
            var set = groupDic[type] = GetGroupData(type) ?? CreateGorup(type);
            set.mainId = msg.mainId;
            set.assistList = msg.assistList;
        }
        DataUpdate(UPDATE_PET_GROUP);
    }

    public void setGroupData(TrumpSetInfoMsg_38_8 msg)
    {
        foreach (var set in msg.list) groupDic[(TRUMP_GROUP_TYPE)set.set] = set;
        DataUpdate(UPDATE_PET_GROUP);
    }

    public void RemoveTrumpFromSetById(uint id, PTrumpSet set) => TrumpMode.Instance.RemoveFromList(set.assistList, id);

    public void UpdateActiveTrump(List<PTrumpActive> trumpList)
    {
        activeTrumpList = trumpList;
        DataUpdate(UPDATE_PET_ACTIVE);
    }

    public bool CheckIsInBattle(uint id, TRUMP_GROUP_TYPE group) =>
        GetGroupData(group) is { } set && (set.mainId == id || TrumpMode.Instance.FindFromList(set.assistList, id) != null);

    public List<PTrumpSet> GetGroupPTrumpSetList(LingBaoGroupVO? vo) =>
        [.. (vo?.GetLingBaoVOList() ?? []).Where(static row => row.lingbaoID != 0).Select(static _ => new PTrumpSet { assistList = [] })];

    public List<PTrumpSet> GetGroupPTrumpSetList(TRUMP_GROUP_TYPE type) => GetGroupData(type) is { } set ? [set] : [];

    public void initAllVO()
    {
        lingbaoVoList = TrumpMode.Instance.GetAllLingBao();
        trumpVoList = TrumpMode.Instance.GetAllTrump(false);
    }

    // What is the same for everybody, until a script knows better.

    public int GetActiveTrumpSet() => (int)TRUMP_GROUP_TYPE.First;

    /// <summary>In ten-thousandths.</summary>
    public uint getPetHp(TRUMP_GROUP_TYPE type, uint id) => 10_000;

    public PTrump? getTheirTrump(TRUMP_GROUP_TYPE type, uint id) => null;
    public void FirstGetLingBao(uint id) { }
    public void clearTempVO() { }
}
