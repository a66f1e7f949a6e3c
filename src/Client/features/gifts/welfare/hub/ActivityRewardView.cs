/*
 * Keeps a scrolling list of reward rows in step with the states it is given. The hub calls
 * InitItemList for a gift group, or one of the two Set...Data methods for an activity; these turn
 * their data into keyed infos for Build. Build updates rows that exist and asks itemCreater for
 * the missing ones, which OnItemCreateComplete finishes. As rows can arrive later, statusList
 * holds the current state by key and a new row reads it from there.
 */
using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.Welfare;

/// <summary>A list of the hub: the rewards of one gift group or one activity. A row is made once; afterwards only its state changes.</summary>
[InTemplate(ActivityView.Template, "right_zx")]
public sealed partial class ActivityRewardView : SimpleView
{
    /// <summary>
    /// The first three rows requested are added directly; later ones go through the asynchronous
    /// queue.
    /// </summary>
    private const int AtOnce = 3, FramesBetween = 5;

    /// <summary>The gift group, or the activity's id.</summary>
    public int type;
    /// <summary>
    /// Filled by Init from type, so type must be set before the page is built.
    /// </summary>
    public List<SysGiftVo> giftList = [];

    /// <summary>By row key, whether the row has been made or not.</summary>
    public readonly Dictionary<int, StatusReward> statusList = [];
    public readonly OrderedDictionary<byte, ActivityItem> itemDic = [];

    [Child("list")] public ScrollView scrollView;
    [Child("list/grid")] public ItemAsynCreater itemCreater;
    [Child("list/grid/1")] private SceneObject itemTemplete;
    [Child] private SceneObject none;

    /// <summary>
    /// Keys already requested, including rows still being made that itemDic does not hold yet.
    /// Without it a second Build would request them twice.
    /// </summary>
    private readonly HashSet<byte> made = [];
    /// <summary>
    /// Set by Build; until then the empty notice stays hidden.
    /// </summary>
    private bool isInit;

    /// <summary>The rows of a gift group.</summary>
    public void InitItemList() => Build(giftList.Select((gift, key) => (new ItemInfo(gift, (byte)key), (byte)statusList[key])));

    /// <summary>
    /// The key is the day's position in the data, while the day number itself travels as the gift's
    /// type.
    /// </summary>
    public void SetLoginLimitTimeData(PLoginActivity data) => Build(data.status
        .Select((day, key) => (new ItemInfo(Day(data.id, day.day), (byte)key, data.type, data.restTime, day.reward), day.state)));

    /// <summary>
    /// Each day gives two rows with neighbouring keys, so that both rewards of a day have their own
    /// state.
    /// </summary>
    public void SetReturnLandingData(PReturnLandingActivity data) => Build(data.list.SelectMany((day, place) => new[]
    {
        (new ItemInfo(Day(data.id, day.day), KeyOf(place, ForLogin), ItemInfo.ReturnLogin, data.leaveTime, day.landingReward), day.landStatus),
        (new ItemInfo(Day(data.id, day.day), KeyOf(place, ForPayment), ItemInfo.ReturnPayment, data.leaveTime, day.payReward), day.payStatus),
    }));

    public void setItemStatus(int i, StatusReward state)
    {
        // Stored even when no row exists yet; the row picks it up on completion.
        statusList[i] = state;
        itemDic.GetValueOrDefault((byte)i)?.status = state;
        Arrange();
    }

    /// <summary>For one of the two rewards of a returning player's day.</summary>
    public void setItemStatus(int i, int type, StatusReward state) => setItemStatus(KeyOf(i, type), state);

    public void setItemResttime(int i, float t) => itemDic.GetValueOrDefault((byte)i)?.restTime = t;

    protected override void Init()
    {
        itemCreater.interval = FramesBetween;
        itemCreater.itemTemplete = itemTemplete;
        giftList = Group(type);
        // Gives every gift a state in advance, because InitItemList looks each key up and would
        // throw on a missing one.
        for (var key = 0; key < giftList.Count; key++) statusList[key] = StatusReward.canNotGet;
    }

    /// <summary>
    /// Carries just the id and the day. With no goods set, the row falls back to the reward in its
    /// info.
    /// </summary>
    private static SysGiftVo Day(uint activity, byte day) => new() { id = (int)activity, type = day };

    /// <summary>
    /// Login rewards get even keys and payment rewards odd ones: the day at place 2 has 4 and 5.
    /// </summary>
    private static byte KeyOf(int place, int kind) => (byte)(2 * place + (kind == ForPayment ? 1 : 0));

    /// <summary>What is claimed already gets no row.</summary>
    private void Build(IEnumerable<(ItemInfo Info, byte State)> rows)
    {
        isInit = true;
        // The query may read statusList, which the loop writes; ToList finishes the reading first.
        foreach (var (info, state) in rows.ToList())
        {
            statusList[info.index] = (StatusReward)state;
            // An existing row gets its time and state, but not its text or goods. The check for
            // requested keys comes before the one for claimed rewards, and a key enters made only
            // when its row is really asked for.
            if (itemDic.TryGetValue(info.index, out var row))
            {
                row.restTime = info.restTime;
                row.status = (StatusReward)state;
            }
            else if (made.Contains(info.index)) continue; // it is on its way
            else if (state == Claimed) continue;
            else if (made.Add(info.index) && made.Count <= AtOnce) itemCreater.Add<ActivityItem>(OnItemCreateComplete, info);
            else itemCreater.AddAsyn<ActivityItem>(OnItemCreateComplete, info);
        }
        Arrange();
    }

    private void OnItemCreateComplete(ActivityItem item, object? data)
    {
        var info = (ItemInfo)data!;
        item.restTime = info.restTime;
        item.SetInfo(info);
        // Read from statusList rather than from the info, since the state may have changed while
        // the row was being made. It comes after SetInfo because the claim needs the info.
        item.status = statusList[info.index];
        itemDic[info.index] = item;
        Arrange();
    }

    private void Arrange()
    {
        itemCreater.Reposition();
        // Leaves the list alone while the player drags it; otherwise hidden rows could leave it
        // scrolled past its end.
        if (!scrollView.IsDragged) scrollView.RestrictWithinBounds(instant: true);
        scrollView.UpdateScrollBars();
        // All is also true for an empty list, so an activity without rows shows the notice too.
        none.SetActive(isInit && statusList.Values.All(static state => state == StatusReward.hadGet));
    }
}
