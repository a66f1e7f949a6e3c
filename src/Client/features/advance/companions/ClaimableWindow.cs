namespace com.game.module.Advance;

/// <summary>Until its companion has been claimed it shows the first stage, and the button that claims it.</summary>
public abstract partial class ClaimableWindow<T, TMode> : CompanionWindow<T, TMode>
    where T : ClaimableWindow<T, TMode>, new() where TMode : CompanionTrackMode<TMode>, new()
{
    private const uint firstdaydiamcost = 1;

    [Child("left/btn_FirstDay")] private Button btn_FirstDay;
    [Child("left/btn_FirstDay/label")] private Label price;
    [Child("left/btn_FirstDay/wordtips")] private Label wordtips;

    protected abstract bool IsFree { get; }

    protected abstract void Claim();

    protected override void Init()
    {
        base.Init();
        btn_FirstDay.onClick = _ => Claim();
        wordtips.Text = Word("DancerAdvanceView_1400", OpenLevelLimitManager.GetOpenLevel(panelID));
    }

    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        WhileOpen.Every(1, ShowOffer);
    }

    protected override void Refresh()
    {
        base.Refresh();
        ShowOffer();
    }

    private void ShowOffer()
    {
        btn_FirstDay.SetActive(!HasBegun);
        if (HasBegun) return;
        btn_FirstDay.SetActive("diam", !IsFree);
        wordtips.Object.SetActive(!IsFree);
        price.Text = IsFree ? Word("ShenBingView_1700") : Word("ShenBingView_1600", firstdaydiamcost);
    }
}
