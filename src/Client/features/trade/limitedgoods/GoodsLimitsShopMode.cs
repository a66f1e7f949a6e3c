namespace com.game.module.LimitedGoods;

/// <summary>A few goods at a discount, for a while. Once in each offer's time its window opens by itself, when the player is at leisure in the town.</summary>
public sealed class GoodsLimitsShopMode : BaseMode<GoodsLimitsShopMode>
{
    public const int UPDATE_LIMITSHOP = 40, UPDATE_LIMITSHOPBUY = 41;

    /// <summary>Kept for each role: when the offer was first seen, how long it had to run then, and whether its window has had its turn.</summary>
    private const string SeenAt = "ShowLimitShopTime", Lasts = "firstLimitShopTime", HadItsTurn = "firstLimitShop";

    private bool isopen;

    /// <summary>The window may open by itself; whoever opens it for that clears this.</summary>
    public bool canShow { get; set; }

    public List<PLimitShopItem> list { get; private set; } = [];

    /// <summary>When the offer ends, in real seconds since the start.</summary>
    public double Time { get; private set; }

    public bool IsOpen => isopen && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GOODSLIMITSSHOP, false);
    public int SecondsLeft => (int)Math.Max(0, Time - Clock.WallTime);

    private static bool IsAtLeisure =>
        MeVo.instance.mapId == StoreShopConst.NPC_SHOP_MAP_ID && !MallMode.Instance.IsPay && !ExperienceMode.Instance.isOpenLogview
        && AppMap.Instance.me?.GoBase is { } hero && MapParser.Instance.isHalf_Safe(hero.Transform.Position.X, hero.Transform.Position.Z);

    public void UpdateLimitShop(GoodsLimitShopMsg_5_40 message)
    {
        isopen = message.list is [var first, ..] && first.list.Exists(static item => item.count != 0);
        if (IsOpen)
        {
            Time = Clock.WallTime + message.list[0].time;
            list = [.. message.list[0].list.OrderBy(static item => item.pos)];
            GrantOneOpening((int)message.list[0].time);
            ShowGoodsLimitsShop();
        }
        else
        {
            Keep(HadItsTurn, 0);
            GoodsLimitsShopView.Existing?.CloseView();
        }
        DataUpdate(UPDATE_LIMITSHOP);
    }

    /// <summary>Whether the map is one where offers may pop up: no dungeon.</summary>
    public bool MapType() => MapParser.Instance.MapVo is not ({ type: 2, subtype: >= 1 and <= 4 } or { type: 3, subtype: 6 });

    public void ShowGoodsLimitsShop()
    {
        if (!canShow || !MapType() || !IsAtLeisure || Turns.Holds(ShowGoodsLimitsShop)) return;
        canShow = false;
        GoodsLimitsShopView.Instance.OpenView();
    }

    [At(EnterScene.LimitedGoods)]
    private void OnEntering()
    {
        if (!MapControl.Instance.showPay) ShowGoodsLimitsShop();
    }

    [At(PayDue.HoldLimitedGoods)]
    private void GiveWay() => canShow = false;

    private void GrantOneOpening(int seconds)
    {
        var now = ServerTime.Instance.Timestamp;
        if (Kept(SeenAt) == 0) Keep(SeenAt, now);
        if (Kept(Lasts) == 0) Keep(Lasts, seconds);
        if (now - Kept(SeenAt) >= Kept(Lasts))
            foreach (var key in (string[])[SeenAt, Lasts, HadItsTurn]) Keep(key, 0);
        if (Kept(HadItsTurn) != 0) return;
        Keep(HadItsTurn, 1);
        canShow = true;
    }

    private static int Kept(string key) => App.Settings.GetInt($"{MeVo.instance.Id}{key}");

    private static void Keep(string key, int value)
    {
        App.Settings.SetInt($"{MeVo.instance.Id}{key}", value);
        App.Settings.Save();
    }
}
