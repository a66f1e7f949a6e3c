namespace com.game.module.SilkRoad;

/// <summary>The own caravan before it is loaded, with a look into its first boxes.</summary>
public sealed partial class SilkRoadBeginView : CaravanView<SilkRoadBeginView>
{
    [Child("items/{0}", 5)] private ItemContainer[] listItems;
    [Child("btnOK")] private Button btn;
    [Child("info1/Label")] private Label labelDesc;

    public override string url => "UI/SilkRoad/SilkRoadBeginView.assetbundle";

    protected override void Init()
    {
        base.Init();
        btn.onClick = _ =>
        {
            CloseView();
            SilkRoadControl.Instance.BeginLoad();
        };
    }

    protected override void Show(PSilkRoads caravan)
    {
        btn.isEnabled = caravan.status != (byte)SilkRoadMode.Status.Cd;
        labelDesc.Text = Word(btn.isEnabled ? "SilkRoadBeginView_200" : "SilkRoadBeginView_100");
        foreach (var (slot, box) in listItems.Zip(caravan.boxes)) slot.Show(box.goodsId, box.num);
    }
}
