namespace com.game.module.MagicLoop;

// What can be done with the chosen point: unlock its loop, raise it, or awaken it.
public sealed partial class MagicLoopView
{
    [Child("right/unlock")] private SceneObject unlock;
    [Child("right/unlock/condition")] private Label condition;
    [Child("right/unlock/attrs")] private Label unlockGains;
    [Child("right/unlock/coin")] private Sprite coin;
    [Child("right/unlock/price")] private Label price;
    [Child("right/unlock/btn_unlock")] private Button btn_unlock;
    [Child("right/info")] private SceneObject info;
    [Child("right/info/level")] private ProgressBar level;
    [Child("right/info/level/label")] private Label levelText;
    [Child("right/info/now")] private Label now;
    [Child("right/info/next")] private Label next;
    [Child("right/info/costs")] private SceneObject costs;
    [Child("right/info/costs/{0}", MagicLoopMode.CostSlots, From = 1)] private SceneObject[] costSlots;
    [Child("right/info/awaken")] private SceneObject awaken;
    [Child("right/info/awaken/attr")] private Label awakeGain;
    [Child("right/info/awaken/chance")] private Label chance;
    [Child("right/info/awaken/used")] private SceneObject used;
    [Child("right/info/awaken/used/autoBuy")] private Toggle buysAwakening;
    [Child("right/info/notOpen")] private SceneObject notOpen;
    [Child("right/info/btn_up")] private Button btn_up;

    internal static string AttributeText(uint attribute, ulong value) => VoUtils.PlainAttribute((int)attribute, value, "：");

    private static string AttributeText(uint[] pair) => AttributeText(pair[0], pair[1]);

    private static void ShowCostItem(SceneObject slot, uint item, uint need)
    {
        var have = Holdings.Count(item);
        slot.Get<Label>("name")!.Text = GoodsNames.Coloured(item);
        slot.Get<Sprite>("icon")!.SetItemIcon(long.Parse(GoodsConst.GetIcon(item)));
        slot.Get<Label>("amount")!.Text =
            ColorUtils.GetColorText(have < need ? "[FF0001]" : "[09C600]", $"{have}") + ColorUtils.GetColorText("[ffffff]", $"/{need}");
    }

    private void InitPointInfo()
    {
        btn_unlock.onClick = _ => Control.requestMagicLoopUnlock(selectLoopId);
        foreach (var (i, slot) in costSlots.Index())
        {
            var buys = slot.Get<Toggle>("autoBuy")!;
            buys.Value = Mode.AutoBuyItems[i];
            buys.OnChange.Add(() => Mode.AutoBuyItems[i] = buys.Value);
        }
    }

    private void ShowPointInfo()
    {
        if (Loop is not { } loop) return;
        right.SetActive(true);
        marker.Transform.LocalPosition = points[selectPointId - 1].Transform.LocalPosition;
        var isHeld = Mode.GetMagicLoopInfo(selectLoopId) != null;
        info.SetActive(isHeld);
        unlock.SetActive(!isHeld);
        if (!isHeld) ShowUnlocking(loop);
        else if (BaseDataMgr.instance.GetSysMagicLoopVo(selectLoopId, selectPointId) is { } row) ShowPoint(row, Mode.GetMagicPointInfo(selectLoopId, selectPointId));
    }

    private void ShowUnlocking(SysMagicLoopListVo loop)
    {
        condition.Text = Mode.GetUnlockCondition(loop.unlock);
        btn_unlock.isEnabled = Mode.CheckConditionOk(loop.unlock);
        coin.SpriteName = StoreShopConst.getMoneyIconByMoneyType((StoreShopConst.MoneyType)loop.cost[0]);
        price.Text = $"{loop.cost[1]}";
        unlockGains.Text = Word("MagicLoopView_400") + string.Concat(loop.unlock_attr.Select(static pair => AttributeText(pair) + "\n"));
    }

    /// <param name="point">None while it is not open.</param>
    private void ShowPoint(SysMagicLoopVo row, PMagicPoint? point)
    {
        var lvl = Math.Min(point?.lvl ?? 0, row.attr.Length);
        var isAtTop = lvl == row.attr.Length;
        level.Value = (float)lvl / MagicLoopMode.MAX_POINT_LEVEL;
        levelText.Text = $"{lvl}/{MagicLoopMode.MAX_POINT_LEVEL}";
        now.Text = lvl > 0 ? AttributeText(row.attr[lvl - 1]) : "";
        next.Text = isAtTop ? "" : AttributeText(row.attr[lvl]);
        now.Object.SetActive(lvl > 0);
        next.Object.SetActive(!isAtTop);
        notOpen.SetActive(point == null);
        costs.SetActive(point != null && !isAtTop);
        awaken.SetActive(isAtTop);
        btn_up.SetActive(point != null);
        btn_up.label!.Text = Word(isAtTop ? "MagicLoopView_800" : "MagicLoopView_1000");
        btn_up.isEnabled = !isAtTop || point is { isAwake: false };
        if (isAtTop) ShowAwakening(row, point is { isAwake: true });
        else ShowRaising(row.cost[lvl]);
    }

    private void ShowRaising(uint[][] cost)
    {
        foreach (var (i, slot) in costSlots.Index())
        {
            slot.SetActive(i < cost.Length);
            if (i < cost.Length) ShowCostItem(slot, cost[i][0], cost[i][1]);
        }
        btn_up.onClick = _ => CheckGoodsEnough(cost, 0, []);
    }

    private void ShowAwakening(SysMagicLoopVo row, bool isAwake)
    {
        awakeGain.Text = AttributeText(row.awake_attr);
        chance.Text = $"{Word("MagicLoopView_900")}{row.awake_possibility / 100}%";
        used.SetActive(!isAwake);
        ShowCostItem(used, row.awake_cost[0], row.awake_cost[1]);
        btn_up.onClick = _ => Awaken(row.awake_cost[0], row.awake_cost[1]);
    }

    /// <summary>Goes through the cost from one slot on, and asks about each item that is missing.</summary>
    private void CheckGoodsEnough(uint[][] cost, int from, List<uint> autoBuyGoods)
    {
        var slot = Array.FindIndex(cost, from, static pair => Holdings.Count(pair[0]) < pair[1]);
        if (slot < 0)
        {
            Control.requestMagicLoopUpgrade(selectLoopId, selectPointId, autoBuyGoods);
            return;
        }
        var item = cost[slot][0];
        if (!Mode.AutoBuyItems[slot]) GoodsGuideToGetView.Instance.OpenTheView(item);
        else MallMode.Instance.ShowAutoBuyView(item, ConfirmCommands.magic_loop_upgrade + slot, false, () => CheckGoodsEnough(cost, slot + 1, [.. autoBuyGoods, item]));
    }

    private void Awaken(uint item, uint need)
    {
        if (Holdings.Count(item) >= need) Control.requestAwaken(selectLoopId, selectPointId, false);
        else if (!buysAwakening.Value) GoodsGuideToGetView.Instance.OpenTheView(item);
        else MallMode.Instance.ShowAutoBuyView(item, ConfirmCommands.magic_loop_awaken, true, () => Control.requestAwaken(selectLoopId, selectPointId, true));
    }
}
