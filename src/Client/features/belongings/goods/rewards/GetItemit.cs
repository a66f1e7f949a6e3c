using System.Numerics;

namespace com.game.module.Goods;

/// <summary>One thing that was picked up, on its way upwards.</summary>
public sealed class GetItemit : Component
{
    private const float Speed = 100, Top = 50;
    private const int Margins = 60;

    private ItemContainer? item;
    private Label labName = null!;

    public void init()
    {
        if (item != null) return;
        item = Object.Find("item")!.GetOrAdd<ItemContainer>();
        labName = Object.Get<Label>("name")!;
        item.setTipsActive(false);
    }

    public void SetPGood(PGoods pGood, Vector3 position)
    {
        init();
        Transform.LocalPosition = position;
        Object.SetActive(true);
        item!.Show(pGood);
        labName.Text = $"{GoodsNames.Coloured(pGood.goodsId)} x{pGood.count}";
        Object.Get<Sprite>("background")?.Width = (int)labName.PrintedSize.X + Margins;
    }

    protected override void OnStep()
    {
        Transform.LocalPosition += new Vector3(0, Speed * Clock.Delta, 0);
        if (Transform.LocalPosition.Y > Top) Object.SetActive(false);
    }
}
