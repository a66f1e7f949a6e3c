namespace com.game.module.marry;

/// <summary>How grand a wedding is to be: a column for each grade, with its price and its gifts.</summary>
[Guide(UIGuideConst.UI_GUIDE_MARRY_ORDERROOM)]
public sealed partial class OrderMarryView : WindowView<OrderMarryView>
{
    [Child] private Button btn_enter;

    /// <summary>The grade, from 1.</summary>
    private byte type = 1;

    public override string url => "UI/MarryNewAdd/OrderMarryView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUIDE_MARRY_ORDERROOM;

    internal static List<SysLoveChoic> Grades => BaseDataMgr.instance.GetDataListByType<SysLoveChoic>();

    /// <summary>Sweethearts are told where one of them can propose.</summary>
    public override bool CheckOpen()
    {
        if (!MeVo.instance.IsLover) return base.CheckOpen();
        Lifetimes.Map.Tell(Word("OrderMarryView_100"));
        return false;
    }

    protected override void Init()
    {
        btn_enter.onClick = _ =>
        {
            CloseView();
            MarryOrderRoomView.Instance.OpenView(type);
        };
        foreach (var (index, grade) in Grades.Index()) ShowGrade(FindInChild<Toggle>($"DetailViews/{index + 1}")!, index, grade);
    }

    private void ShowGrade(Toggle toggle, int index, SysLoveChoic grade)
    {
        var column = toggle.Object;
        column.Get<Sprite>("cost/Sprite")!.SpriteName = StoreShopConst.getMoneyIconByMoneyType((StoreShopConst.MoneyType)grade.monetype);
        column.Get<Label>("cost/diam")!.Text = $"{grade.diam}";
        column.Get<RewardStrip>("jingLi")!.Show(grade.reward);
        if (grade.first_reward.ElementAtOrDefault(index) is [var id, var count, ..]) column.Get<ItemContainer>("0")!.Show(id, count);
        foreach (var gift in column.GetAllBelow<ItemContainer>()) gift.clickDelegate = () => toggle.Value = true;
        toggle.OnChange.Add(() =>
        {
            if (toggle.Value) type = (byte)(index + 1);
        });
    }
}
