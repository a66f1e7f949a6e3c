using static com.game.module.DragonVein.DragonVienMode;

namespace com.game.module.DragonVein;

/// <summary>The dragon vein's page of the character window: the lights along the dragon's back, and the price of the next.</summary>
[InTemplate(RoleView.Template, nameof(RolePage.DragonVein))]
public sealed partial class DragonVienView : BaseView<DragonVienView>
{
    private const uint CostIcon = 100063;
    private const float BetweenPresses = 0.5f;

    [Child("num")] private Label TrunNum;
    [Child("ascension/itemCount")] private Label priceCount;
    [Child("ascension/item")] private Sprite itemSprite;
    [Child("ascension/btn_up")] private Button btn_up;
    [Child] private Button btn_change;
    [Child("btn_suosou")] private Button Btn_SuoSou;
    [Child] private SceneObject dragonVeinTips;
    [Child("dragonVeinTips/window/btn_close")] private Button closeSummary;
    [Child("dragonVeinTips/none")] private SceneObject nothingGained;
    [Child("dragonVeinTips/panel/attrs/{0}", Lights)] private Label[] attrs;

    private double btntime = double.MinValue;

    public override int panelID => UIGuideConst.UI_DragibVien;

    private static DragonVienMode Mode => DragonVienMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, Follow, UPDATE_DRAGONVIENINFO);

    public void UpdateInit()
    {
        WhileOpen.Stop(SliderTween);
        CurSlider = null;
        Fill();
    }

    protected override void Fill()
    {
        if (PlayerEnd) ShowLights();
        TrunNum.Text = (Mode.CurVo?.rebirth ?? Mode.Revolutions) + Word("DragonVienView_100");
        btn_change.SetActive(RedDots.Node, DragonSpiritMode.Instance.ShowTips);
        UpdateCost();
    }

    public void UpdateCost()
    {
        itemSprite.SetItemIcon(CostIcon);
        priceCount.Text = Mode.Cost is var (owned, needed) ? $"{(owned < needed ? "[FF001E]" : "[09C600]")}{owned}/{needed}" : "";
        btn_up.label!.Text = Word(Mode.IsRebirth ? "DragonVienView_200" : "DragonVienView_300");
        btn_up.SetActive(RedDots.Node, Mode.ShowTips);
    }

    public void InitDragonVeinTips()
    {
        var totals = Mode.Totals();
        nothingGained.SetActive(totals.Count == 0);
        foreach (var (index, label) in attrs.Index())
        {
            label.Object.SetActive(index < totals.Count);
            if (index >= totals.Count) continue;
            var (attribute, value) = totals.GetAt(index);
            label.Text = VoUtils.RoleAttrFormat(attribute, (ulong)value, true, true, false, " : ", "[5b3818]{0}[-]", "[9d7354]{0}[-]", false);
        }
    }

    protected override void Init()
    {
        btn_change.onClick = _ => RoleView.Instance.SwitchDragonPage(RoleView.SpiritPage);
        btn_up.onClick = _ => TakeStep();
        closeSummary.onClick = _ => dragonVeinTips.SetActive(false);
        Btn_SuoSou.onClick = _ =>
        {
            dragonVeinTips.SetActive(true);
            InitDragonVeinTips();
        };
    }

    protected override void HandleAfterOpenView() => CurSlider = null;

    protected override void HandleBeforeCloseView() => dragonVeinTips.SetActive(false);

    private void TakeStep()
    {
        if (Mode.WaitsForPlayersRebirth)
        {
            MessageManager.Show(Word("DragonVienView_500"));
            return;
        }
        if (!PlayerEnd || Clock.Time - btntime <= BetweenPresses || Mode.Cost is not var (owned, needed)) return;
        btntime = Clock.Time;
        if (owned >= needed) DragonVienControl.Instance.Sen_5_43();
        else GoodsGuideToGetView.Instance.OpenTheView(DragonVienMode.CostItem);
    }
}
