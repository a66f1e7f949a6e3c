namespace com.game.module.Identify;

// Whether something can be composed or forged.
public sealed partial class IdentifyMode
{
    private Reminder ComposingDot => field ??= new(this,
        static () => ComposeMode.Instance.CanCompose && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_IDENTIFY, false));
    private Reminder ForgingDot => field ??= new(this, CheckForGingTips);

    public bool ShowComposeTips { get => ComposingDot.IsLit; set => ComposingDot.IsLit = value; }
    public bool NeedForGingCheckTips { get => ForgingDot.IsStale; set => ForgingDot.IsStale = value; }
    public bool ForGingShowTip => ForgingDot.IsLit;

    /// <summary>The window is thrown away when it closes, and opens again where it was.</summary>
    internal IdentifyMainView.NAVIGATION_TYPE LastTab { get; set; } = IdentifyMainView.NAVIGATION_TYPE.NAV_COMPOSE;

    private static IEnumerable<int> SuitsToForge => Enumerable.Range(1, ForgingMode.Suits).Where(ForgingMode.CanForgeWorn);

    public void ShowComposeTip() => ComposingDot.IsStale = true;

    public bool CheckForGingTips() => OpenLevelLimitManager.CheckOpenState(ForgingMode.Feature, false) && SuitsToForge.Any();

    public int ForGingCurTab() => SuitsToForge.FirstOrDefault(1);

    [At(MainDot.Composing)]
    private bool HasWork() => ShowComposeTips || ForGingShowTip;
}
