/*
 * Draws one reward row and sends the request that claims it. The list that owns the row calls
 * SetInfo first and then sets status, which hides a claimed row or offers the button. For timed
 * rows OnStep takes over the button and the text, following the clock. A click ends in Claim,
 * which picks the request by the gift's id.
 */
using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.Welfare;

/// <summary>What one row of a reward list shows.</summary>
/// <param name="giftVO">Its id is the group or the activity, its type the threshold or the day.</param>
/// <param name="index">The row's key in its list.</param>
/// <param name="type">A login activity's kind, or which of a returning player's two rewards it is.</param>
/// <param name="reward">For rows that are not in the gift table.</param>
public sealed record ItemInfo(SysGiftVo giftVO, byte index, byte type = 0, float restTime = 0, List<PGoodsSimple>? reward = null)
{
    /// <summary>
    /// Values of type that tell a returning player's two rewards apart, both in the text and in the
    /// claim.
    /// </summary>
    public const byte ReturnLogin = 3, ReturnPayment = 4;
}

/// <summary>One reward in a list of the hub, and the button that claims it.</summary>
public sealed class ActivityItem : ClaimRow
{
    /// <summary>
    /// NameBase keeps object names equally long, so that they sort as text in the order of their
    /// thresholds: 5 gives 10000005 and 30 gives 10000030. Hour is 60 because online thresholds are
    /// in minutes.
    /// </summary>
    private const int MostGoods = 4, NameBase = 10_000_000, Hour = 60;

    /// <summary>When a timed reward is due, on the real clock.</summary>
    [NotStored] public float restTime;

    private ItemInfo? info;
    /// <summary>
    /// The seconds last written to the row; null forces the next step of a timed row to write
    /// again.
    /// </summary>
    private int? shownSeconds;

    public List<ItemContainer> itemContainerList => [.. Get<RewardStrip>("items").Slots];

    public StatusReward status
    {
        get;
        // Undefined values are ignored, which matters because lists cast raw server bytes to this
        // type. The field is set before Offer, since Offer reads status.
        set
        {
            if (!Enum.IsDefined(value)) return;
            field = value;
            shownSeconds = null;
            Object.SetActive(value != StatusReward.hadGet);
            Offer(value == StatusReward.Get);
        }
    }

    private static ActivityMode Mode => ActivityMode.Instance;

    public void SetInfo(ItemInfo info)
    {
        this.info = info;
        var gift = info.giftVO;
        Object.Name = $"{NameBase + gift.type}";
        if (Describe(info) is { } words) Text("desc", words);
        // Goods from the gift's own table entry win; activity rows have none there and use the
        // reward that came with the info. If both are missing, the strip is emptied.
        var goods = gift.goods is { Length: > 0 } ? Prizes.Goods(gift.goods).Select(static one => Rewards.One(one.id, one.count, bind: 1)) : info.reward;
        Get<RewardStrip>("items").Show(goods?.Take(MostGoods) ?? []);
    }

    /// <summary>
    /// Gives null for an unknown id, and SetInfo then leaves the label alone. Online minutes have
    /// three forms: 45 stays in minutes, 120 becomes 2 hours, and 90 is worded with 1 and 30.
    /// </summary>
    public static string? Describe(ItemInfo info) => (info.giftVO.id, info.giftVO.type) switch
    {
        var (id, day) when id == LOGIN_REWARD || IsLoginActivity(id) => Word("ActivityItem_100") + day + Word("ActivityItem_200"),
        var (id, day) when IsReturnActivity(id) =>
            info.type == ItemInfo.ReturnLogin ? Word("ActivityItem_1500", day) : "[00FFFF]" + Word("ActivityItem_1600", day),
        (LEVEL_REWARD, var level) => Word("ActivityItem_300") + level + Word("ActivityItem_400"),
        (ZHANLI_REWARD, var power) => Word("ActivityItem_1100") + power,
        (FBINVITE_REWARD, var friends) => Word("ActivityItem_1200") + friends + Word("ActivityItem_1300"),
        (ONLINE_REWARD, var minutes) => Word("ActivityItem_500") + (minutes < Hour ? minutes + Word("ActivityItem_600")
            : minutes % Hour == 0 ? minutes / Hour + Word("ActivityItem_700") : Word("ActivityItem_800", minutes / Hour, minutes % Hour)),
        _ => null,
    };

    protected override void OnStep()
    {
        // Other rows keep the button that the status setter gave them.
        if (info?.type != Timed) return;
        var left = new Deadline(ClockKind.Real, restTime).SecondsLeft;
        // Steps come more often than the seconds change, so the row is redrawn just when the
        // number differs.
        if (left == shownSeconds) return;
        shownSeconds = left;
        // Here the clock decides whether the reward is due, not the status; a claimed status still
        // counts inside Offer.
        Offer(isDue: left == 0);
        Text("desc", TimeUtil.GetTimeHhmmss(left));
    }

    private void Offer(bool isDue)
    {
        Show(StateOf(isDue, status == StatusReward.hadGet), Claim);
        Text("btn_get/label", Word(isDue ? "ActivityItem_1000" : "ActivityItem_900"));
    }

    private void Claim()
    {
        var id = info!.giftVO.id;
        var threshold = info.giftVO.type;
        // Row keys start at 0, while the requests below count places from 1.
        var place = (byte)(info.index + 1);
        // Login, return and invitation rewards are claimed by threshold or day; level, power and
        // online rewards by place.
        switch (id)
        {
            case LOGIN_REWARD: Mode.ApplyAward((byte)threshold); break;
            case LEVEL_REWARD: Take<GiftGetLevelGiftMsg_29_8>(Module_29.write_29_8(place)); break;
            case ZHANLI_REWARD: Take<GiftGetFightpointGiftMsg_29_42>(Module_29.write_29_42(place)); break;
            case FBINVITE_REWARD: Mode.GetFbInviteReward((ushort)threshold); break;
            case ONLINE_REWARD:
                // With two dollar signs, single braces are literal: a threshold of 30 sends
                // {"mins":30}.
                if (GameConst.IsKr) Main.MySDKManager.extFunc("Mins", $$"""{"mins":{{threshold}}}""");
                Take<GiftGetOnlineGiftMsg_29_6>(Module_29.write_29_6(place));
                break;
            case BIND_REWARD:
                // When a binding is still needed, the click starts it and claims nothing; the
                // reward takes a later click.
                if (RoleMode.Instance.TwCheckNeedBind()) RoleMode.Instance.TwBindUser(Word("ActivityItem_1400"));
                else Mode.ApplySDKBindAcountAward(BIND_REWARD);
                break;
            case var _ when IsLoginActivity(id): Mode.ApplyGetLoginLimitTimeGift((uint)id, (byte)threshold); break;
            case var _ when IsReturnActivity(id):
                Mode.ApplyGetReturnLandingGift((uint)id, (byte)threshold, info.type == ItemInfo.ReturnLogin ? ForLogin : ForPayment);
                break;
        }

        // The request is tied to the lifetime around this row. The goods for the alert are read
        // from the row's slots when the answer comes, and must be set before addComplete.
        void Take<T>(ProtoStream request) where T : class, IReadable, new() => Lifetime.Around(Object)!.Ask<T>(request, _ =>
        {
            CommonNewItemsAlertView.Instance.setGoodsList(itemContainerList);
            CommonNewItemsAlertView.Instance.addComplete();
        });
    }
}
