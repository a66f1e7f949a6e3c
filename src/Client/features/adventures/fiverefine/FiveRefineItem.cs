namespace com.game.module.FiveRefine;

/// <summary>One trial of the list.</summary>
public sealed partial class FiveRefineItem : ListRow
{
    public PTrialInfo? RefineVo { get; private set; }

    private static int sdPrice => (int)DungeonTree.Price(PriceConst.TrialBrooms);

    private Button btnSweep => Get<Button>("btnGrp/btn_sd");

    public void InitReward(SysStoneHouseVo? reward) => Get<RewardStrip>("itemGrid").Show(reward?.item ?? []);

    /// <param name="before">The trials that have to be passed first.</param>
    public void SetInfo(PTrialInfo? vo, List<PTrialInfo> before)
    {
        RefineVo = vo;
        var isLocked = vo != null && before.Exists(static trial => trial.grade == 0);
        var isMastered = vo?.grade >= FiveRefineMode.MAX_GRADE;
        Show("lab_desc", isLocked);
        Show("btnGrp", !isLocked && isMastered);
        Show("btn_enter1", !isLocked && !isMastered);
        Show("btnGrp/btn_sd", MeVo.instance.Level >= FiveRefineMode.SweepsFrom);
        Get<Grid>("btnGrp").Reposition();
        SetStar(vo?.grade ?? 0);
        OnClick("btnGrp/btn_enter", EnterOnClick);
        OnClick("btn_enter1", EnterOnClick);
        OnClick("btnGrp/btn_sd", SweepOnClick);
        if (vo == null) return;

        var names = string.Join("\n" + Word("FiveRefineItem_900"), before.Select(NameOf));
        Text("lab_desc", ColorConst.Color4Text(Word("FiveRefineItem_400")) + ColorConst.Color1Text(names) + ColorConst.Color4Text(Word("FiveRefineItem_500")));
        Text("lab_name", $"[5B3818]{NameOf(vo)}[-]");
        Text("btnGrp/btn_sd/lab_cost", Word("FiveRefineItem_300") + sdPrice);
        var hasWaves = vo.wave < vo.waveSum;
        Get<ProgressBar>("sldWave").Value = hasWaves ? (float)vo.wave / vo.waveSum : 1;
        Text("sldWave/wave", hasWaves ? $"{Word("FiveRefineItem_200")}{vo.wave}/{vo.waveSum}" : Word("FiveRefineItem_100"));
        foreach (var button in (ReadOnlySpan<string>)["btnGrp/btn_enter", "btn_enter1", "btnGrp/btn_sd"]) Get<Button>(button).isEnabled = hasWaves;
    }

    public void SetStar(int star)
    {
        for (var i = 0; i < FiveRefineMode.MAX_GRADE; i++) Icon($"starList/{i}", i < star ? "star02" : "star01");
    }

    public void InitMonstHead(uint monsterId)
    {
        var portrait = Get<MonsterContainer>("head").Init(AddBox: false);
        portrait.setMonster(monsterId, ViewLayer.TopUILabyer, bigDiemension: false, showTips: false);
        portrait.SpriteIcon.Grey = RefineVo?.wave > RefineVo?.waveSum;
    }

    public void EnterOnClick()
    {
        if (RefineVo is not { } trial) return;
        MapMode.LeaveFor(() =>
        {
            FiveRefineMode.Instance.UpdateWaveInfo(trial.wave, trial.waveSum);
            MapMode.Instance.changeScene(trial.mapid, toX: 5, toY: 1.8f);
        });
    }

    public void SweepOnClick() => Lifetime.Around(Object)!.Choose(Word("FiveRefineItem_600") + sdPrice + Word("FiveRefineItem_700"), sweepBefor, tick: "FiveRefineSweep");

    public void sweepBefor()
    {
        if (Brooms.Held >= sdPrice) sweepFB();
        else Lifetime.Around(Object)!.Ask(Word("FiveRefineItem_1000", sdPrice - Brooms.Held), sweepFB, tick: "FIVER_REFINE_ITEM");
    }

    public void sweepFB()
    {
        if (RefineVo != null && !IsDestroyed) Brooms.Sweep(RefineVo.mapid);
    }

    private static string NameOf(PTrialInfo trial) => BaseDataMgr.instance.GetMapVo(trial.mapid)?.name ?? "";
}
