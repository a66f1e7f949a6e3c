namespace com.game.module.Trump;

/// <summary>When a row of a group opens.</summary>
public sealed class LingBaoGroupConfigVO(int openLv, string desc)
{
    public int openLv = openLv;
    public string desc = desc;
    public bool isOpen;
}

/// <summary>A row of a group: the treasure that fights, and up to four that back it.</summary>
public sealed class LingBaoGroupItemVO
{
    public const int MostAssists = 4;

    /// <summary>Both from 1. Whoever owns the row fills them in.</summary>
    public uint group, set;

    /// <summary>0 for an empty place.</summary>
    public uint lingbaoID;

    public List<uint> trumpIDList = [];
    public LingBaoGroupConfigVO? config;
    public TRUMP_GROUP_TYPE groupType;

    public LingBaoGroupItemVO(TRUMP_GROUP_TYPE groupType, uint group, uint set)
    {
        this.groupType = groupType;
        if (group >= 1 && set >= 1) config = LingBaoGroupMode.Instance.groupConfig[(int)group - 1][(int)set - 1];
    }

    /// <summary>Assists count for nothing without somebody to back.</summary>
    public ulong getFight() => Find(lingbaoID) is { } main ? trumpIDList.Aggregate(main.fight, (sum, id) => sum + (Find(id)?.fight ?? 0)) : 0;

    public LingBaoGroupItemVO clone() => new(groupType, 0, 0) { group = group, set = set, config = config, lingbaoID = lingbaoID, trumpIDList = [.. trumpIDList] };

    private TrumpVo? Find(uint id) => TrumpChoiceMode.Instance.getTrumpVoById(id, groupType);
}

/// <summary>A whole formation while it is being edited.</summary>
public sealed class LingBaoGroupVO
{
    public List<List<LingBaoGroupItemVO>> group = [];

    /// <summary>Health by the id of a row's main treasure.</summary>
    public Dictionary<uint, uint>? hpData;

    public Dictionary<uint, PTrump> theirTrumpDic = [];
    public TRUMP_GROUP_TYPE groupType;

    private IEnumerable<LingBaoGroupItemVO> Rows => group.SelectMany(static rows => rows);

    /// <summary>Among the assists.</summary>
    public bool CheckTrumpByID(uint id) => Rows.Any(row => row.trumpIDList.Contains(id));

    public bool CheckContainOnePet() => Rows.Any(static row => row.lingbaoID != 0);

    public bool CheckContainPetById(uint id) => Rows.Any(row => row.lingbaoID == id);

    public void RemoveTrumpID(uint id)
    {
        foreach (var row in Rows) row.trumpIDList.Remove(id);
    }

    public List<uint> GetLingBaoIDList() => [.. Rows.Select(static row => row.lingbaoID)];

    public List<LingBaoGroupItemVO> GetLingBaoVOList() => [.. Rows];

    /// <summary>A companion for each row that has a main treasure.</summary>
    public List<TrumpVo> GetZiFuLingBaoList() => [.. Rows.Where(static row => row.lingbaoID != 0).Select(CompanionOf).OfType<TrumpVo>()];

    /// <summary>The first row whose health is known decides.</summary>
    public bool isHaveNullHpLingBao() => hpData != null && Rows.FirstOrDefault(row => hpData.ContainsKey(row.lingbaoID)) is { } known && hpData[known.lingbaoID] == 0;

    /// <summary>The same rows as one group.</summary>
    public LingBaoGroupVO covent() => With([GetLingBaoVOList()]);

    public LingBaoGroupVO clone() => With(group.ConvertAll(static rows => rows.ConvertAll(static row => row.clone())));

    private static TrumpVo? CompanionOf(LingBaoGroupItemVO row) => Find(row.lingbaoID) is { } main
        ? TrumpLogic.GeneralActiveTrumpVo([main, .. row.trumpIDList.Select(Find).OfType<PTrump>()], 0, true, false, 0)
        : null;

    private static PTrump? Find(uint id) => TrumpChoiceMode.Instance.getPTrumpById(id, TRUMP_GROUP_TYPE.NORMAL);

    private LingBaoGroupVO With(List<List<LingBaoGroupItemVO>> rows) => new() { group = rows, hpData = hpData, theirTrumpDic = theirTrumpDic, groupType = groupType };
}
