namespace com.game.module.Identify;

// Whether something can be composed or forged. The main screen asks often, so the answers are kept.
public sealed partial class IdentifyMode
{
    private bool _forGingShowTip;

    public bool ShowComposeTips { get; set; }
    public bool NeedForGingCheckTips { get; set; } = true;

    public bool ForGingShowTip
    {
        get
        {
            if (NeedForGingCheckTips)
            {
                _forGingShowTip = CheckForGingTips();
                NeedForGingCheckTips = false;
            }
            return _forGingShowTip;
        }
    }

    /// <summary>The window is thrown away when it closes, and opens again where it was.</summary>
    internal IdentifyMainView.NAVIGATION_TYPE LastTab { get; set; } = IdentifyMainView.NAVIGATION_TYPE.NAV_COMPOSE;

    private static IEnumerable<int> SuitsToForge => Enumerable.Range(1, ForgingMode.Suits).Where(ForgingMode.CanForgeWorn);

    [At(MoneyChanged.Composing, LevelGained.Composing)]
    public void ShowComposeTip() => ShowComposeTips = ComposeMode.Instance.CanCompose && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_IDENTIFY, false);

    public bool CheckForGingTips() => OpenLevelLimitManager.CheckOpenState(ForgingMode.Feature, false) && SuitsToForge.Any();

    public int ForGingCurTab() => SuitsToForge.FirstOrDefault(1);

    [At(LevelGained.Forging)]
    private void LookAtForgingAgain() => NeedForGingCheckTips = true;

    [At(MainDot.Composing)]
    private bool HasWork() => ShowComposeTips || ForGingShowTip;
}
