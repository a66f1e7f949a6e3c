namespace com.game.module.FiveRefine;

/// <summary>The five trials for whetstones, and the energy that they cost.</summary>
public sealed partial class FiveRefineMode : BaseMode<FiveRefineMode>
{
    public const int SweepsFrom = 50;
    public const int UPDATE_ENERGY = 1, UPDATE_REFINE_INFO = 2, MAX_GRADE = 3;
    public const byte REWARD_FREE = 0, REWARD_DOUBLE = 1, MaxEnergy = 100;
    private const int WorthADot = 31;

    public static readonly uint[] RefineMapIds = [93001, 93002, 93003, 93004, 93005], RefineMonsterIds = [930000, 930100, 930200, 930300, 930400];

    /// <summary>For scripts: how large a keeper stands in a list of their own.</summary>
    public static readonly float[] RefineMonsterScales = [105, 120, 100, 120, 120];

    public ushort curWave { get; private set; } = 1;
    public ushort maxWave { get; private set; } = 3;

    /// <summary>None before the first reply.</summary>
    public List<PTrialInfo>? refineList { get; set; }

    public int CurEnergy
    {
        get;
        set
        {
            field = value;
            DataUpdate(UPDATE_ENERGY);
        }
    }

    /// <summary>The player is in a trial.</summary>
    public bool isFiveRedinr => IsStrenStoneMap(MapParser.Instance.MapId);

    public bool IsStrenStoneMap(uint mapId) => RefineMapIds.Contains(mapId);

    /// <summary>Only the first trial counts.</summary>
    public bool ShowFiveRefineTips =>
        OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_WUXINGSHILIAN, false) && CurEnergy >= WorthADot
        && GetRefineInfo(RefineMapIds[0]) is { } first && first.wave < first.waveSum;

    [At(MainDot.FiveRefine)]
    private bool HasNews() => ShowFiveRefineTips;

    public PTrialInfo? GetRefineInfo(uint mapId) => refineList?.Find(trial => trial.mapid == mapId);

    [At(FirstEntry.FiveRefine)]
    public void RequestRefineInfo() => SendAndWait(Module_8.write_8_41());

    public void GetReward(byte type) => SendOnce(Module_8.write_8_43(type));

    public int GetDoubleSweepPirce(uint totalDiam) => (int)MathF.Round(totalDiam / 10f * DungeonTree.Price(RewardConfigVo.StonePrices), MidpointRounding.AwayFromZero);

    public void UpdateRefineInfo(List<PTrialInfo> infoList)
    {
        refineList = infoList;
        DataUpdate(UPDATE_REFINE_INFO);
    }

    public void UpdateWaveInfo(ushort wave, ushort waveSum)
    {
        curWave = Math.Max(wave, (ushort)1);
        maxWave = waveSum;
        DataUpdate(UPDATE_ENERGY);
    }
}
