namespace com.game.module.Tips;

/// <summary>An item that is offered for use, and how far the bag allows it at this moment.</summary>
public sealed record UseOffer(PGoods Goods, SysItemVo Item)
{
    private const int
        Box = 1,
        ChoiceBox = 9,
        Fragment = 20,
        Money = 6,
        MoneyByTheHeap = 19,
        Combines = 1;

    public static UseOffer? Of(PGoods goods) => BaseDataMgr.instance.GetDataById<SysItemVo>(goods.goodsId) is { } item ? new(goods, item) : null;

    public bool IsChoice => Item is { type: Box, subtype: ChoiceBox };
    public bool IsFragment => Item.type == Fragment;

    public int InBag => Count(Goods.goodsId, -1);

    /// <summary>As the bag has it now.</summary>
    public PGoods Stack => GoodsMode.Instance.GetPGoodsById(Goods.id) ?? GoodsMode.Instance.GetPGoodsByGoodsId(Goods.goodsId) ?? Goods;

    /// <summary>What several of it combine into; 0 for nothing.</summary>
    public uint Product =>
        Item.cost != Combines ? 0
        : Item is { type: Fragment, subtype: 1 } ? Goods.goodsId
        : BaseDataMgr.instance.getCompositeRelations().GetValueOrDefault(Goods.goodsId);

    /// <summary>How many of the product the pieces with this one's binding make.</summary>
    public int Combinations =>
        StringUtils.GetStringToInt(BaseDataMgr.instance.Find<SysItemVo>(Product)?.formula) is [_, > 0 and var each, ..]
            ? Count(Goods.goodsId, Goods.bind) / each : 0;

    /// <summary>The diamonds that one use costs.</summary>
    public int? Price => Needs is [(int)GoodsConst.DIAM_GOODS_ID, var price, ..] ? price : null;

    /// <summary>How many one press means.</summary>
    public int UseCount => !IsPlainBox ? OfStack : Price == null ? Math.Min(OfBag, Keys) : OfBag;

    public bool CanBeUsed => !IsPlainBox || Math.Min(OfBag, Affordable) > 0;

    /// <summary>For how many the bag or the purse holds what they need.</summary>
    public int Affordable => Price is { } price ? Times(MeVo.instance.diamond, price) : Keys;

    private bool IsPlainBox => Item.type == Box && !IsChoice;
    private int[] Needs => StringUtils.GetStringToInt(Item.need_goods);
    private int OfStack => Item.max_use != 0 || Item is { type: Money, subtype: MoneyByTheHeap } ? (int)Math.Min(Item.max_use, Goods.count) : Goods.count;
    private int OfBag => (int)Math.Min(Item.max_use, InBag);

    /// <summary>For how many boxes the bag holds what opens them.</summary>
    private int Keys => Needs.Chunk(2).Where(static need => need.Length == 2)
        .Select(static need => Times((ulong)Count((uint)need[0], -1), need[1])).DefaultIfEmpty(int.MaxValue).Min();

    private static int Times(ulong have, int each) => each <= 0 ? 0 : (int)Math.Min(have / (ulong)each, int.MaxValue);

    private static int Count(uint goodsId, int bind) => GoodsMode.Instance.getGoodsCountInBag(goodsId, bind);
}
