namespace com.game.module.SilkRoad;

/// <summary>A caravan that is being loaded.</summary>
public sealed partial class SilkRoadView : CaravanView<SilkRoadView>
{
    private const float HoldForFriends = 1;

    [Child("items/{0}", 8)] private Button[] slots;
    [Child] private ItemContainer item;
    [Child] private ItemContainer itemReward;
    [Child] private ItemContainer itemRewardAll;
    [Child] private Button btnHelp;
    [Child] private Button btnLoad;
    [Child] private Button btnGo;
    [Child("over")] private SceneObject spOver;

    private SilkRoadItem[] listItems = [];
    private SilkRoadItem? boxSelect;
    private double pressTime;

    public override string url => "UI/SilkRoad/SilkRoadView.assetbundle";
    public override int panelID => UIGuideConst.UI_SILK_ROAD;

    public void GetInfoAgagin()
    {
        if (IsOpened) SilkRoadControl.Instance.GetInfo(roleId, SilkRoadMode.Opening);
    }

    protected override void Init()
    {
        base.Init();
        listItems = [.. slots.Select(static slot => new SilkRoadItem(slot.Object))];
        foreach (var (slot, box) in slots.Zip(listItems)) slot.onClick = _ => Select(box);
        btnHelp.onPress = (_, isDown) => PressHelp(isDown);
        btnLoad.onClick = _ => Load();
        btnGo.onClick = static _ => SilkRoadControl.Instance.Go();
    }

    protected override void Show(PSilkRoads caravan)
    {
        foreach (var box in caravan.boxes) listItems.ElementAtOrDefault(box.pos - 1)?.SetInfo(box);
        Select(boxSelect ?? listItems[0]);
        var (isOwn, asked) = (roleId == MeVo.instance.Id, caravan.boxes.Count(SilkRoadMode.WasAskedFor));
        var open = caravan.boxes.Count - SilkRoadMode.Instance.GetLoadNum(caravan);
        btnGo.isEnabled = isOwn && open == 0;
        btnHelp.isEnabled = isOwn && open <= SilkRoadMode.HelpForTheLast && asked < SilkRoadMode.HELP_TIMES_TOTAL;
        btnHelp.label!.Text = $"{Word("SilkRoadView_200")}{asked}/{SilkRoadMode.HELP_TIMES_TOTAL}";
        if (caravan.startReward is [var reward, ..]) itemRewardAll.Show(reward);
    }

    private void Select(SilkRoadItem chosen)
    {
        if (chosen.vo is not { } box) return;
        boxSelect?.Select(false);
        (boxSelect = chosen).Select(true);
        item.Show(box.goodsId, box.num);
        itemReward.Show(box.reward);
        var isFull = SilkRoadMode.IsFull(box);
        btnLoad.SetActive(!isFull);
        btnHelp.SetActive(!isFull);
        spOver.SetActive(isFull);
    }

    private void Load()
    {
        if (boxSelect?.vo is not { } box) return;
        if (GoodsMode.Instance.getGoodsCountInBag(box.goodsId) < box.num) GoodsGuideToGetView.Instance.OpenTheView(box.goodsId);
        else SilkRoadControl.Instance.Load(roleId, box.pos, box.num);
    }

    /// <summary>A tap asks the guild; held, it leads to the friends.</summary>
    private void PressHelp(bool isDown)
    {
        WhileOpen.Stop(AskFriends);
        if (vo == null || !btnHelp.isEnabled) return;
        if (isDown)
        {
            pressTime = Clock.Time;
            WhileOpen.After(HoldForFriends, AskFriends);
        }
        else if (Clock.Time - pressTime < HoldForFriends && boxSelect?.vo is { } box) SilkRoadControl.Instance.ForHelp(0, box.pos);
    }

    private void AskFriends() => SilkRoadHelpView.Instance.Open(vo!);
}
