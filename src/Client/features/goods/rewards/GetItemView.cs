/*
 * Lets picked-up items float up one by one. SetPGoods only queues, so a caller must follow it with
 * OpenView, as Float does. OpenView starts the window or, at a bad moment, empties the queue.
 * Update then hands one item every 0.4 seconds to a free entry, and closes the window once the
 * queue is empty and no entry is active.
 */
namespace com.game.module.Goods;

/// <summary>What was picked up rises above the scene, one thing after the other, without stopping the game.</summary>
public sealed partial class GetItemView : BaseView<GetItemView>
{
    private const int MostWaiting = 11;
    private const float Pause = 0.4f;

    /// <summary>While set, nothing floats.</summary>
    public static bool CanNotOpen => Tidying.IsAsking;

    /// <summary>While the bag is tidied it comes again as a whole, and none of it is news.</summary>
    internal static Lifetime Tidying { get; } = new();

    [Child("obj")] private SceneObject itemMode;

    private readonly Queue<PGoods> items = [];
    /// <summary>
    /// Entries are kept for reuse; one counts as free when its object is inactive.
    /// </summary>
    private readonly List<GetItemit> itemObjs = [];
    private double nextTime;

    public override string url => "UI/GetItem/GetItemView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override ViewType viewType => ViewType.CityView;
    public override ViewTraits traits => ViewTraits.NeverInTheWay;
    public override bool waiting => false;

    private static bool IsKeptShut => CanNotOpen || MapMode.IsChangingScene || WarehouseView.Instance.IsOpened || GiftLuckyRouletteView.Instance.IsOpened
        || LuckDrawView.Instance.IsOpened || ResourceFightView.Instance.IsOpened || StartLoadingView.Instance.IsOpened;

    public void Float(IEnumerable<PGoodsSimple> gains)
    {
        foreach (var gain in gains) SetPGoods(gain);
        OpenView();
    }

    /// <summary>
    /// The count is capped because PGoods holds a ushort: 70000 becomes 65535, where a bare cast
    /// would wrap round to 4464.
    /// </summary>
    public void SetPGoods(PGoodsSimple gain) =>
        SetPGoods(new PGoods { goodsId = gain.id, count = (ushort)Math.Min(gain.count, ushort.MaxValue), bind = gain.bind });

    public void SetPGoods(PGoods pGood)
    {
        // Nothing is queued during the first load of the goods.
        if (GoodsControl.Instance.isFirstUpdateGoodsInfo) return;
        // With 11 waiting, the oldest makes room, so the newest gain is always queued.
        if (items.Count >= MostWaiting) items.Dequeue();
        items.Enqueue(pGood);
    }

    public override void OpenView()
    {
        // Gains are dropped here and not postponed, so they do not turn up late. If the window is
        // already open nothing is needed, as Update finds the new items itself.
        if (IsKeptShut) items.Clear();
        else if (!IsOpened && !GoodsControl.Instance.isFirstUpdateGoodsInfo) base.OpenView();
    }

    public void ClearPGoods()
    {
        items.Clear();
        // Hiding an entry also frees it. With the queue empty too, the next Update outside a scene
        // change closes the window.
        foreach (var entry in itemObjs) entry.Object.SetActive(false);
    }

    protected override void Init() => itemMode.SetActive(false);

    public override void Update()
    {
        // A scene change only pauses the queue; what waits in it is kept.
        if (MapMode.IsChangingScene) return;
        if (items.Count == 0)
        {
            // An empty queue is not enough to close, since the last entries may still be floating.
            if (!itemObjs.Exists(static entry => entry.Object.ActiveSelf)) CloseView();
        }
        else if (Clock.Time > nextTime)
        {
            // Set from the current time, so an item that comes after a longer gap is shown at
            // once.
            nextTime = Clock.Time + Pause;
            FreeEntry().SetPGood(items.Dequeue(), itemMode.Transform.LocalPosition);
        }
    }

    private GetItemit FreeEntry()
    {
        if (itemObjs.Find(static entry => !entry.Object.ActiveSelf) is { } free) return free;
        // A copy of the template is made only when all entries are busy, so the list grows to the
        // largest number ever shown together.
        itemObjs.Add(SceneObject.Copy(itemMode, gameObject).GetOrAdd<GetItemit>());
        return itemObjs[^1];
    }
}
