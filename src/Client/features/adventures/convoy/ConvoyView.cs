namespace com.game.module.Convoy;

/// <summary>The four fairies, of which one is chosen for the way.</summary>
[Guide(UIGuideConst.UI_CONVOY)]
public sealed partial class ConvoyView : WindowView<ConvoyView>
{
    [Child("items/{0}", 4)] private SceneObject[] entries;
    [Child("robLeft")] private Label labelRobLeft;
    [Child("timesLeft")] private Label labelTimesLeft;
    [Child("timeDouble")] private Label labelDouble;
    [Child("items/3/btnCall")] private Button btnCall;

    private ConvoyItem[] list = [];

    public override string url => "UI/Convoy/ConvoyView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_CONVOY;

    private static ConvoyMode Mode => ConvoyMode.Instance;
    private static List<ConvoyVo> Fairies => BaseDataMgr.instance.GetDataListByType<ConvoyVo>();

    protected override void Init()
    {
        list = [.. entries.Select(static (entry, place) => new ConvoyItem(entry, (byte)(place + 1)))];
        labelDouble.Text = ConvoyMode.DOUBLE_TIME;
        btnCall.SetActive(false);
        btnCall.onClick = static _ => OnCall();
    }

    protected override void HandleAfterOpenView() => WhileOpen.Listen(Mode, CloseView, ConvoyMode.UPDATE_CONVOY_START);

    public static void OnCall()
    {
        var needed = BaseDataMgr.instance.GetVIPLowestGrade(ConvoyMode.CallingRight);
        if (MeVo.instance.vip < needed) MessageManager.Show(Word("ConvoyView_400", needed));
        else Lifetimes.Map.Ask(Word("ConvoyView_100", DungeonTree.Price(PriceConst.ELF_CALL), Fairies[^1].name), static () => ConvoyControl.Instance.Convoy(0));
    }

    protected override void Fill()
    {
        labelTimesLeft.Text = $"{Mode.ConvoyTimesLeft}";
        labelRobLeft.Text = $"{Mode.RobTimesLeft}";
        foreach (var (item, fairy) in list.Zip(Fairies)) item.SetData(fairy);
    }
}
