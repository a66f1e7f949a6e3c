namespace com.game.module.Trump;

/// <summary>The player's magic treasures, at most one of each kind, and their track. This file has those that are owned.</summary>
public sealed partial class TrumpMode
{
    public const int
        TrumpList = 1,
        NewTrump = 2,
        UpdatedTrump = 3,
        UpEvloveTrump = 4,
        UpQualityTrump = 5,
        SkillUpgrade = 6,
        UPDATE_REBORN = 7,
        LevelUpgrade = 10,
        UpdateRebirthSkill = 11,
        UPDATE_TRUMP_EVOLVE = 24,
        UPDATE_TRUMP_TRAIN = 25;

    private const uint Noted = 101;

    /// <summary>The weakest first.</summary>
    public List<TrumpVo> AllTrumps { get; set; } = [];

    /// <summary>A treasure as it was before the server last changed it.</summary>
    public TrumpVo? trumpVoOld { get; set; }

    /// <summary>The one that <see cref="NewTrump"/> announces.</summary>
    public TrumpVo? CurrentTrump { get; private set; }

    public uint[] UpgradedSkill { get; set; } = [];
    public bool have101 { get; private set; }

    /// <summary>Shows a copy of a treasure at a star, with the talent that it would have there.</summary>
    public static void SetPTrumpInfo(PTrump? trump, int lvl, int star)
    {
        if (trump is { trumpId: not 0 })
        {
            trump.talentSkill += (uint)star;
            trump.star = (byte)star;
        }
    }

    /// <summary>For scripts: the list is always there.</summary>
    public void InitTrumps() { }

    public void SetTrumpList(List<PTrump> trumps, bool isUpdate)
    {
        if (isUpdate)
        {
            updateTrumpList(trumps);
            return;
        }
        AllTrumps.Clear();
        AllTrumps.AddRange(trumps.Select(static trump => TrumpLogic.CreateTrumpVo(trump)));
        have101 = IsOwnTrumpById(Noted);
        AllTrumps.Sort(TrumpLogic.SortTrump);
        DataUpdate(TrumpList);
    }

    public void updateTrumpList(List<PTrump> list)
    {
        list.ForEach(Take);
        AllTrumps.Sort(TrumpLogic.SortTrump);
        if (list.Exists(static trump => trump.trumpId == TrumpOperationView.Existing?.currentTrumpVo?.Id)) DataUpdate(UpdatedTrump);
        DataUpdate(TrumpList);
    }

    public void AddOneTrump(List<TrumpVo> trumps)
    {
        AllTrumps.AddRange(trumps);
        AllTrumps.Sort(TrumpLogic.SortTrump);
        DataUpdate(TrumpList);
        foreach (var trump in trumps)
        {
            CurrentTrump = trump;
            DataUpdate(NewTrump);
        }
    }

    public void UpdateReborn(uint trumpId, byte reborn, List<PKeyValue> talent) => Edit(trumpId, UPDATE_REBORN, trump =>
    {
        trump.train = talent;
        trump.transLvl = reborn;
    });

    public void UpdateEvolve(TrumpEvolveMsg_38_3 msg)
    {
        if (msg.code != 0)
        {
            TrumpNewEvolveView.Existing?.OnStopAuto();
            return;
        }
        Edit(msg.trumpId, UPDATE_TRUMP_EVOLVE, trump => trump.star = msg.star);
        TrumpNewEvolveView.Existing?.OnEvolved(msg.trumpId);
    }

    /// <summary>A single roll waits to be kept; automatic training keeps what is better by itself.</summary>
    public void UpdateTrain(TrumpTrainMsg_38_5 msg) => Edit(msg.trumpId, UPDATE_TRUMP_TRAIN, trump =>
    {
        if (msg.isAuto) trump.train = msg.talent;
        else trump.trainTmp = msg.value;
    });

    public void UpdateTrainSave(TrumpTrainSaveMsg_38_6 msg) => Edit(msg.trumpId, UPDATE_TRUMP_TRAIN, trump =>
    {
        trump.train = msg.value;
        trump.trainTmp.Clear();
    });

    public int GetTrumpIndexById(uint uid)
    {
        for (var i = 0; i < AllTrumps.Count; i++)
            if (AllTrumps[i].Id == uid) return i;
        return -1;
    }

    public TrumpVo? GetTrumpById(uint uid) => GetTrumpIndexById(uid) is >= 0 and var index ? AllTrumps[index] : null;
    public TrumpVo? GetTrumpByTrumpId(uint trumpId) => GetTrumpById(trumpId);
    public bool IsOwnTrumpById(uint uid) => GetTrumpIndexById(uid) >= 0;

    public List<TrumpVo> GetAllLingBao() => [.. AllTrumps];
    public List<TrumpVo> GetAllTrump(bool HaveTiangong) => GetAllLingBao();
    public List<TrumpVo> GetMyRentTrumps(bool isRent, bool isControl) => GetAllLingBao();

    public string GetTrumpColorName(uint trumpID, string name) => GetTrumpById(trumpID)?.pTrump?.grade switch
    {
        >= 12 => ColorConst.OrangeText(name),
        >= 6 => ColorConst.PurpleText(name),
        _ => ColorConst.BlueText(name),
    };

    /// <param name="lvl">A stage of the track, or a treasure's id.</param>
    public bool IsGoOutTrump(int lvl) => MeVo.instance.lingBaoList.Exists(pet => pet.SysAdvance?.level == lvl || pet.SysTrump?.id == lvl);

    /// <summary>Skill books, soul stones and gems of treasures.</summary>
    public bool IsPetItem(uint goodsId) =>
        BaseDataMgr.instance.Find<SysItemVo>(goodsId) is { } row && (row.type, (int)VoUtils.GetGoodsSubType(goodsId)) is (5, 3) or (18, 1) or (20, 2);

    /// <summary>Attribute, start and cap of what is trained, after so many transformations; none beyond the last.</summary>
    public uint[][]? GetAtt(uint trumpId, byte reborn) => BaseDataMgr.instance.GetSysTrump(trumpId) is { } row && reborn <= row.rebirth_limit.Length
        ? [.. row.att.Select((one, i) => reborn == 0 ? [.. one] : (uint[])[one[0], one[1], row.rebirth_limit[reborn - 1][i], .. one[3..]])]
        : null;

    // What treasures do not have. Scripts ask all the same.

    public TrumpVo? GetFightPetVo() => null;
    public PPet? GetFightPet() => null;
    public int GetPetEquipByPos(PTrump trump, uint pos) => -1;
    public bool IsLegendPet(TrumpVo item) => false;
    public void updateTrumpRebirth(uint id, byte type) { }
    public void UpdateTrumpRent(uint trumpId, bool rent) { }

    private void Take(PTrump trump)
    {
        have101 |= trump.trumpId == Noted;
        if (GetTrumpById(trump.trumpId) is { } owned)
        {
            trumpVoOld = TrumpLogic.CreateTrumpVo(owned.pTrump!);
            TrumpLogic.SetTrumpVo(trump, owned, 0);
            return;
        }
        if (AllTrumps is [])
        {
            LingBaoGroupMode.Instance.FirstGetLingBao(trump.trumpId);
            TrumpView.Existing?.CloseView();
        }
        AllTrumps.Add(TrumpLogic.CreateTrumpVo(trump));
    }

    private void Edit(uint trumpId, int code, Action<PTrump> change)
    {
        if (GetTrumpById(trumpId)?.pTrump is not { } trump) return;
        change(trump);
        DataUpdate(code);
    }
}
