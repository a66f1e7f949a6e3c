namespace com.game.module.OffHook;

/// <summary>An item that raises the rate: how long it still works, and how many more to use.</summary>
[InTemplate(OffHookView.Template, "right/2")]
internal sealed partial class OffHookBonus(uint itemId) : SimpleView
{
    [Child] private ItemContainer item;
    [Child] private Label desc;
    [Child("desc/value")] private Label timeLeft;
    [Child("numSelect")] private CountStepper stepper;
    [Child("numSelect/use_count/Label")] private Label countLabel;
    [Child("numSelect/btn_use")] private Button btn_use;

    protected override ViewLayer layerType => ViewLayer.MiddleLayer;

    private uint InBag => OffHookMode.InBag(itemId);
    private uint Room => OffHookMode.Instance.GetMaxAddUseCount(itemId);

    public void Refresh()
    {
        item.Show(itemId);
        item.setItemCount(InBag, checkEmpty: false, forceShow: true);
        desc.Text = GoodsNames.Plain(itemId) + "：";
        timeLeft.Text = TimeUtil.GetTimeHhmm2(OffHookMode.Instance.GetItemAddRemainTime(itemId));
        var most = (int)Math.Min(InBag, Room);
        stepper.Set(1, most, min: Math.Min(1, most));
    }

    protected override void Init()
    {
        stepper.Changed = count => countLabel.Text = $"{count}/{stepper.Max}";
        stepper.TooMany = OfferIfMissing;
        btn_use.onClick = _ => Use();
    }

    private void Use()
    {
        if (stepper.Value > 0) OffHookMode.Use(itemId, (uint)stepper.Value);
        else if (Room == 0) MessageManager.Show(Word("OffHookView_100"));
        else OfferIfMissing();
    }

    private void OfferIfMissing()
    {
        if (InBag == 0) GoodsGuideToGetView.Instance.OpenTheView(itemId);
    }
}
