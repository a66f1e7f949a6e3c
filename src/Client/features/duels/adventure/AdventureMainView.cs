namespace com.game.module.Adventure;

/// <summary>The trail of stages, with the health and the time that the player has left for it.</summary>
[InTemplate(AdventureView.Template, "MainView")]
public sealed partial class AdventureMainView : BaseView<AdventureMainView>
{
    private const float LowHealth = 0.3f;

    [Child] private Button btn_close, btn_rules, btn_reset, btn_addlife, btn_shop;
    [Child("btn_addlife/label")] private Label recoveryLabel;
    [Child] private Label restTimes, remainTime;
    [Child] private ProgressBar hp;
    [Child("hp/label")] private Label hpLabel;

    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool IsCloseCantrol => false;

    private static AdventureMode Mode => AdventureMode.Instance;
    private static float Health => MeVo.instance.Hp > 0 ? (float)Mode.CurHp / MeVo.instance.Hp : 0;
    private static string RecoveryWord => Word(Mode.CurHp == 0 ? "AdventureMainView_800" : "AdventureMainView_700");

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, HintTips, AdventureMode.UPDATE_ADVENTUREINFO);

    public void UpdteRestTimes(byte times)
    {
        if (IsOpened) restTimes.Text = $"{Word("AdventureMainView_600")} {times}";
    }

    public void UpdateRemainTimeValue(uint seconds)
    {
        if (IsOpened) remainTime.Text = TimeUtil.GetTimeMmss((int)seconds);
    }

    public void UpdateHp()
    {
        if (IsOpened)
        {
            recoveryLabel.Text = RecoveryWord;
            hpLabel.Text = $"{Mode.CurHp}/{MeVo.instance.Hp}";
            hp.Value = Health;
        }
    }

    public void HintTips()
    {
        if (gameObject is { ActiveInWorld: true } && Health < LowHealth) OfferRecovery();
    }

    protected override void Init()
    {
        btn_close.onClick = _ => AdventureControl.Instance.CloseAdventureView();
        btn_rules.onClick = _ => RulesView.instance.ShowWindow(UIGuideConst.UI_GUIDE_ADVENTURE);
        btn_reset.onClick = _ => AdventureReset();
        btn_addlife.onClick = _ => OnAddlifeClick();
        btn_shop.onClick = _ => MallShopView.Instance.OpenView(MallShopView.OpenType.Conversion, StoreShopConst.StoreType.SHOPTYPE_YUANZHENG);
        btn_shop.SetActive(false);
        InitTrail();
    }

    protected override void AskServer() => SendAndWait(Module_40.write_40_1());

    protected override void Fill() => UpdateHp();

    /// <summary>The mode shows it when it knows the trail.</summary>
    protected override void HandleAfterOpenView() => gameObject!.SetActive(false);

    /// <summary>The window has stayed open, so it is not opened again.</summary>
    [At(AfterExit.Adventure)]
    private static bool HintAfterFight()
    {
        if (CopyMode.Instance.AfterExitCopyOpenPanelStruct.PanelId != UIGuideConst.UI_GUIDE_ADVENTURE) return false;
        Existing?.HintTips();
        return true;
    }

    private void OnAddlifeClick()
    {
        if (Mode.CurHp == MeVo.instance.Hp) MessageManager.Show(Word("AdventureMainView_1100"));
        else OfferRecovery();
    }

    private void OfferRecovery()
    {
        var row = BaseDataMgr.instance.GetDataById<SysPriceVo>(Mode.CurHp > 0 ? PriceConst.ADVENTURE_ADD_LIFE : PriceConst.ADVENTURE_RESET_LIFE)!;
        var price = row.diam is [> 0 and var diamonds, ..] ? diamonds : row.gold.FirstOrDefault();
        WhileOpen.Choose(Word(Mode.CurHp > 0 ? "AdventureMainView_900" : "AdventureMainView_1000", price, VoUtils.GetName(row)), Mode.AdventureRecoverHp, RecoveryWord);
    }

    private void AdventureReset()
    {
        var (question, yes) = Mode.Price == 0
            ? (Word("AdventureMainView_400"), Word("AdventureMainView_500"))
            : ($"{Word("AdventureMainView_100")} {Mode.Price} {Word("AdventureMainView_200")}", Word("AdventureMainView_300"));
        WhileOpen.Ask(question, Mode.ApplyAdventureReset, yes);
    }
}
