namespace com.game.module.ResourceFight;

/// <summary>The lottery of the hunt for resources: one of each kind buys a turn of the wheel.</summary>
public sealed partial class ResourceFightView : WindowView<ResourceFightView>
{
    private const float TickSeconds = 0.05f;

    [Child("items/{0}", 14)] private ItemContainer[] listItems;
    [Child("model{0}", 4)] private ModelStage[] models;
    [Child("frame")] private SceneObject tfFrame;
    [Child] private Button btnGo;
    [Child] private Button btnDraw;
    [Child("itemCount")] private Label labelItemCount;

    private PrizeWheel wheel = null!;

    /// <summary>What the running draw has won.</summary>
    private List<PGoodsSimple>? list;
    private bool hasOpened;

    public override string url => "UI/ResourceFight/ResourceFightView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_RESOURCE_FIGHT;

    private static ResourceFightMode Mode => ResourceFightMode.Instance;
    private static List<PResourceRobItem> Resources => Mode.InfoVo?.needResource ?? [];

    public void onShowTips(SceneObject go, bool state) => TextTipsView.Instance.CloseView();

    public override void RegisterUpdateHandler() => WhileOpen.Listen<List<PGoodsSimple>>(Mode, ResourceFightMode.UPDATE_DRAW, HearDraw);

    protected override void Init()
    {
        wheel = new(listItems.Length);
        tfFrame.SetActive(false);
        btnDraw.onClick = _ => Draw();
        btnGo.onClick = static _ => Go();
    }

    /// <summary>It opens with the first answer, and asks again on a new day or after a lost link.</summary>
    protected override void AskServer()
    {
        if (hasOpened) ResourceFightControl.Instance.GetInfo();
        hasOpened = true;
    }

    protected override void HandleBeforeCloseView() => EndDraw();

    private static void Go()
    {
        if (!Mode.IsResoureRobOpen) MessageManager.Show(Word("ResourceFightView_100"));
        else if (Resources is [{ list: [var map, ..] }, ..])
        {
            AutoRoad.moveTo(new RunPathVo(map));
            ViewManager.CloseAllView(false);
        }
    }

    protected override void Fill()
    {
        foreach (var (slot, prize) in listItems.Zip(Mode.InfoVo?.reward ?? [])) slot.Show(prize);
        foreach (var (index, stage) in models.Index())
        {
            var resource = Resources.ElementAtOrDefault(index);
            var trap = resource == null ? null : BaseDataMgr.instance.GetDataById<SysTrapVo>(resource.id);
            stage.Object.SetActive(trap != null);
            if (trap == null) continue;
            var maps = string.Concat(resource!.list.Select(static map => $"{BaseDataMgr.instance.GetMapVo(map)?.name} "));
            var whereToFind = trap.name + Word("ResourceFightView_200") + maps + Word("ResourceFightView_300");
            TipsManager.Instance.registTextTips(stage.Get<UIWidgetContainer>()!, whereToFind, PopupRule.A_AutoRule);
            stage.ShowMonster(trap.res, trap.print, shown: _ => ShowHoldings());
        }
        ShowHoldings();
    }

    private void ShowHoldings()
    {
        foreach (var (stage, resource) in models.Zip(Resources))
        {
            stage.Object.Get<Label>("name")!.Text = $"{BaseDataMgr.instance.Find<SysTrapVo>(resource.id)?.name}：{resource.num}";
            stage.Grey(resource.num == 0);
        }
        labelItemCount.Text = Word(Mode.HasCount() ? "ResourceFightView_700" : "ResourceFightView_800");
    }

    private void Draw()
    {
        var mayPay = MeVo.instance.vip >= ResourceFightMode.VipWhoMayPay;
        if (list != null) wheel.BeginSlow();
        else if (!mayPay && !Mode.HasCount()) MessageManager.Show(Word("ResourceFightView_600"));
        else if (Mode.HasAllItem()) Send(ResourceFightMode.DrawType.Resource);
        else if (!mayPay) Lifetimes.Player.Tell(Word("ResourceFightView_500"));
        else WhileOpen.Ask(Word("ResourceFightView_400"), static () => Send(ResourceFightMode.DrawType.Money), tick: ConfirmCommands.RESOURCE_FIGHT)
            .While(static () => !Mode.HasAllItem());

        static void Send(ResourceFightMode.DrawType type)
        {
            if (Mode.InfoVo is { } lottery) ResourceFightControl.Instance.Draw(lottery.id, type);
        }
    }

    private void HearDraw(List<PGoodsSimple> won)
    {
        ShowHoldings();
        if (won is not [var prize, ..]) return;
        list = won;
        var target = Mode.InfoVo?.reward.FindIndex(shown => shown.id == prize.id && shown.count == prize.count) ?? -1;
        if (target < 0 || target >= listItems.Length)
        {
            EndDraw();
            return;
        }
        btnDraw.label!.Text = Word("ResourceFightView_900");
        wheel.Start(target);
        PlaceFrame();
        WhileOpen.Every(TickSeconds, Tick);
    }

    private void Tick()
    {
        if (wheel.IsEnd) EndDraw(); else wheel.Tick();
        PlaceFrame();
    }

    private void PlaceFrame()
    {
        tfFrame.SetActive(true);
        tfFrame.Transform.Position = listItems[wheel.Index].Transform.Position;
    }

    private void EndDraw()
    {
        ResourceFightControl.Instance.DrawOver();
        WhileOpen.Stop(Tick);
        btnDraw.label!.Text = Word("ResourceFightView_1000");
        if (list != null) CommonNewItemsAlertView.Instance.Show(list);
        list = null;
    }
}
