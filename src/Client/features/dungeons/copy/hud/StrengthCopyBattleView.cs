namespace com.game.module.Copy;

/// <summary>In a trial for whetstones: its stars go by the energy that is used.</summary>
[InBattle(BattleNode.StrengthCopy), InTemplate(BattleView.Template, "BattleView/strengthCopy")]
public sealed partial class StrengthCopyBattleView : DungeonPanel<StrengthCopyBattleView>, IShowsTotals
{
    private const int BothStarsBelow = 30, OneStarUpTo = 60, FullEnergy = 100;
    private static readonly string[] Kinds = ["low", "middle", "high", "gold"];

    [Child(Body + "useVigor/slider")] private ProgressBar sli_vigor;
    [Child(Body + "time")] private Label lab_useVigor;
    [Child(Body + "wave/wave")] private Label lab_wave;
    [Child(Body + "vigor/vigor")] private Label lab_vigor;

    /// <summary>What the entry has cost, and the energy at the first news after it.</summary>
    private int useVigor, haveVigor;
    private int starsLost;

    private static FiveRefineMode Trials => FiveRefineMode.Instance;

    protected override bool IsItsMap => Trials.IsStrenStoneMap(MeVo.instance.mapId);

    /// <param name="type">Three grades of stones, then gold.</param>
    public void UpdateInfo(int type, uint num)
    {
        if (IsOpened && Kinds.ElementAtOrDefault(type) is { } kind) Pop(TotalOf(kind), num);
    }

    private Label TotalOf(string kind) => FindInChild<Label>($"{Body}award/{kind}/{kind}")!;

    protected override void HandleAfterOpenView()
    {
        useVigor = Trials.refineList?.Find(static trial => trial.mapid == MeVo.instance.mapId)?.energyCost ?? 0;
        haveVigor = 0;
        starsLost = 0;
        lab_useVigor.Text = "";
        lab_vigor.Text = "";
        lab_wave.Text = "";
        sli_vigor.Value = 0;
        foreach (var (slot, kind) in Kinds.Index()) TotalOf(kind).Text = $"X{BattleView.Instance.Tallies?.Stones[slot] ?? 0}";
        ShowStars(lost: 0);
        WhileOpen.Listen(Trials, () => { if (IsItsMap) ShowEnergy(Trials.CurEnergy); }, FiveRefineMode.UPDATE_ENERGY);
    }

    public void ShowEnergy(int energy)
    {
        if (haveVigor == 0) haveVigor = energy;
        lab_wave.Text = $"{Trials.curWave}/{Trials.maxWave}";
        lab_vigor.Text = $"{energy}/{FullEnergy}";
        var used = haveVigor + useVigor - energy;
        var (lost, words) = used switch
        {
            > OneStarUpTo => (2, Word("MaterialsCopyBattleView_200")),
            < BothStarsBelow => (0, Word("StrengthCopyBattleView_100", used, BothStarsBelow, 2)),
            _ => (1, Word("StrengthCopyBattleView_100", used, OneStarUpTo, 1)),
        };
        lab_useVigor.Text = words;
        sli_vigor.Value = (float)used / OneStarUpTo;
        ShowStars(starsLost = Math.Max(starsLost, lost));
    }
}
