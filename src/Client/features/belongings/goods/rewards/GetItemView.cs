namespace com.game.module.Goods;

/// <summary>
/// What was picked up rises above the scene, one thing after the other, without stopping the game. What is only found on the way waits until
/// the player has read.
/// </summary>
public sealed partial class GetItemView : BaseView<GetItemView>
{
    private const int MostWaiting = 11;
    private const float Pause = 0.4f;

    /// <summary>While set, nothing floats.</summary>
    [OfPlayer] public static bool CanNotOpen { get; set; }

    /// <summary>While the bag is tidied it comes again as a whole, and none of it is news.</summary>
    internal static Lifetime Tidying { get; } = new();

    [Child("obj")] private SceneObject itemMode;

    private readonly Queue<PGoods> items = [], found = [];
    private readonly List<GetItemit> itemObjs = [];
    private double nextTime;

    public override string url => "UI/GetItem/GetItemView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override ViewType viewType => ViewType.CityView;
    public override ViewTraits traits => ViewTraits.NeverInTheWay;
    public override bool waiting => false;

    private static bool IsKeptShut => CanNotOpen || Tidying.IsAsking || MapMode.IsChangingScene
        || WarehouseView.Instance.IsOpened || GiftLuckyRouletteView.Instance.IsOpened
        || LuckDrawView.Instance.IsOpened || ResourceFightView.Instance.IsOpened || StartLoadingView.Instance.IsOpened;

    private static bool IsReading => ViewManager.IsReading || MainBottomView.Existing is { IsListOpen: true }; // the list lies where things rise

    public void Float(IEnumerable<PGoodsSimple> gains)
    {
        foreach (var gain in gains) SetPGoods(gain);
        OpenView();
    }

    public void SetPGoods(PGoodsSimple gain) => SetPGoods(AsPiece(gain));

    public void SetPGoods(PGoods pGood) => Add(items, pGood);

    public void Find(PGoodsSimple drop) => Add(found, AsPiece(drop));

    private static void Add(Queue<PGoods> queue, PGoods pGood)
    {
        if (GoodsControl.Instance.isFirstUpdateGoodsInfo) return;
        if (queue.Count >= MostWaiting) queue.Dequeue();
        queue.Enqueue(pGood);
    }

    /// <summary>Gear is new when it is found.</summary>
    private static PGoods AsPiece(PGoodsSimple gain) => new()
    {
        goodsId = gain.id,
        count = (ushort)Math.Min(gain.count, ushort.MaxValue),
        bind = gain.bind,
        durability = (ushort)(BaseDataMgr.instance.Find<SysEquipVo>(gain.id)?.durability ?? 0),
    };

    public override void OpenView()
    {
        if (IsKeptShut) Forget();
        else if (!IsOpened && !GoodsControl.Instance.isFirstUpdateGoodsInfo) base.OpenView();
    }

    public void ClearPGoods()
    {
        Forget();
        foreach (var entry in itemObjs) entry.Object.SetActive(false);
    }

    private void Forget()
    {
        items.Clear();
        found.Clear();
    }

    protected override void Init() => itemMode.SetActive(false);

    public override void Update()
    {
        if (MapMode.IsChangingScene) return;
        if (items.Count + found.Count == 0)
        {
            if (!itemObjs.Exists(static entry => entry.Object.ActiveSelf)) CloseView();
        }
        else if (Clock.Time > nextTime && (items.TryDequeue(out var next) || !IsReading && found.TryDequeue(out next)))
        {
            nextTime = Clock.Time + Pause;
            FreeEntry().SetPGood(next, itemMode.Transform.LocalPosition);
        }
    }

    private GetItemit FreeEntry()
    {
        if (itemObjs.Find(static entry => !entry.Object.ActiveSelf) is { } free) return free;
        itemObjs.Add(SceneObject.Copy(itemMode, gameObject).GetOrAdd<GetItemit>());
        return itemObjs[^1];
    }
}
