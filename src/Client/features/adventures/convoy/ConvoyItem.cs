namespace com.game.module.Convoy;

/// <summary>One fairy: what it pays, and what it wants for coming along.</summary>
public sealed class ConvoyItem
{
    private const uint Crystals = 900004;

    private readonly byte number;

    public ConvoyItem(SceneObject go, byte number)
    {
        Go = go;
        this.number = number;
        go.Get<Button>("btnConvoy")!.onClick = _ => Start();
    }

    public SceneObject Go { get; }
    public ConvoyVo? Data { get; private set; }

    public void SetData(ConvoyVo vo)
    {
        if (Data != vo) Go.Get<ModelStage>("container")!.ShowMonster(vo.model, vo.print, new(Angle: 165));
        Data = vo;
        var name = Go.Get<Label>("name")!;
        var cost = Go.Get<Label>("noFree/numCost")!;
        var icon = Go.Get<Sprite>("noFree/iconCost")!;
        name.Text = vo.name;
        name.Color = GoodsConst.ConvertColor((int)vo.color, false);
        Go.Get<ItemContainer>("item1")!.Show(GoodsConst.GOLD_GOODS_ID, vo.gold);
        Go.Get<ItemContainer>("item2")!.Show(Crystals, vo.fame);
        icon.Object.SetActive(vo.cost is [_, _, ..]);
        if (vo.cost is not [var goods, var needed, ..])
        {
            cost.Text = $"[5b3818]{Word("ConvoyItem_200")}[-]";
            return;
        }
        var held = GoodsMode.Instance.getGoodsCountInBag(goods);
        icon.SpriteName = $"{goods}";
        cost.Text = held < needed ? ColorConst.RedText($"{held}/{needed}") : ColorConst.GreenText($"{held}/{needed}");
    }

    public void SetSelect(bool select) => Go.Get<Sprite>()!.SpriteName = select ? "diban07" : "diban06";

    private void Start()
    {
        if (ConvoyMode.Instance.ConvoyTimesLeft == 0) MessageManager.Show(Word("ConvoyItem_100"));
        else if (Data?.cost is [not 0 and var goods, var needed, ..] && GoodsMode.Instance.getGoodsCountInBag(goods) < needed)
            GoodsGuideToGetView.Instance.OpenTheView(goods);
        else Lifetimes.Map.Choose(Word("ConvoyView_300"), () => ConvoyControl.Instance.Convoy(number), tick: "CONVOY_CONVOY");
    }
}
