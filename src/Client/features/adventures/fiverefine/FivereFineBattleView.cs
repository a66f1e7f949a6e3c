namespace com.game.module.FiveRefine;

/// <summary>A plainer card for the trials than <see cref="StrengthCopyBattleView"/>. It is no <see cref="BattleNode"/>; a script may add it.</summary>
[InTemplate(BattleView.Template, "BattleView/" + Place)]
public sealed partial class FivereFineBattleView : FoldingPanel<FivereFineBattleView>, IShowsTotals
{
    public const string Place = "FiveRefine";
    private static readonly string[] Stones = ["BattleView_3300", "BattleView_3400", "BattleView_3500"];

    [Child("container/wave")] private Label wave;
    [Child("container/energy")] private Label energy;
    [Child("container/tones/{0}", 3)] private Label[] tones;

    protected override bool IsItsMap => Mode.isFiveRedinr;
    protected override (string Card, string Arrow) Fold => ("container", "btnLeft");

    private static FiveRefineMode Mode => FiveRefineMode.Instance;

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateFiveRefineInfo, FiveRefineMode.UPDATE_ENERGY);
        UpdateFiveRefineInfo();
        for (var i = 0; i < Stones.Length; i++) UpdateInfo(i, 0);
    }

    public void UpdateFiveRefineInfo()
    {
        if (!IsItsMap) return;
        wave.Text = $"{Word("BattleView_400")}{Mode.curWave}/{Mode.maxWave}";
        energy.Text = $"{Word("BattleView_500")}{Mode.CurEnergy}/{FiveRefineMode.MaxEnergy}";
    }

    public void UpdateInfo(int type, uint num)
    {
        if (Stones.ElementAtOrDefault(type) is { } key) tones[type].Text = $"{Word(key)} x {num}";
    }

    public override void SetActive(bool active)
    {
        const float seconds = 0.5f;
        main.Slide.Fade(gameObject!, active, seconds);
        Slide(active);
    }
}
