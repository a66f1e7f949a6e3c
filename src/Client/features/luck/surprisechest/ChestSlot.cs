/*
 * Draws one chest slot according to the state that SurpriseChestMode.StateOf gives it. Show sets
 * what is visible, then its switch fills in the clock, the price and the single button through
 * Offer. Deeds go to the view when it guards or holds local data, as in collecting and taking
 * back, and straight to the mode for unlocking and paid finishing. Between full draws the view's
 * countdown calls only ShowTimeLeft.
 */
using static com.game.module.SurpriseChest.ChestState;

namespace com.game.module.SurpriseChest;

/// <summary>One slot, with the one thing that can be done with it now.</summary>
[InTemplate(SurpriseChestView.Template, "itemGrid/0")]
public sealed partial class ChestSlot : ListRow
{
    private const int ForDiamonds = 1;

    [Child] private ItemContainer item;
    [Child("item/time")] private Label name;
    [Child("Label")] private Label stateText;
    [Child] private SceneObject suo, time;
    [Child("time/time")] private Label clock;
    [Child("time/timetxt/txt")] private Label tip;
    [Child] private Label price;
    [Child("price/zuan")] private Sprite currency;
    [Child] private Button remove, btn;
    [Child("btn/hhhd")] private SceneObject dot;

    /// <summary>
    /// The row's index is the slot number sent to the server, so rows must stay in slot order.
    /// </summary>
    private byte Slot => (byte)Index;

    /// <summary>The server's own chest cannot be hurried.</summary>
    private bool IsGift => Index == 0;

    public void Show(PSurpriseChest chest)
    {
        var state = SurpriseChestMode.StateOf(chest);
        ShowContent(chest, state);
        suo.SetActive(state == Locked);
        time.SetActive(state is Placed or Counting or Ready);
        tip.Object.SetActive(state == Placed || IsGift);
        tip.Text = Word(IsGift ? "SurpriseChestView.Gift" : "SurpriseChestView_800");
        // The same label carries two prices: that of unlocking the slot, and that of finishing the
        // chest now.
        price.Object.SetActive(state == Locked || state == Counting && !IsGift);
        remove.SetActive(state == Placed);
        btn.SetActive(state != Empty);
        dot.SetActive(state == Ready);
        // Empty has no case: its button, clock and price are hidden above.
        switch (state)
        {
            case Locked: ShowLock(); break;
            case Placed:
                var seconds = StringUtils.GetStringToInt(BaseDataMgr.instance.getGoodsVo(chest.goodsId)?.value).FirstOrDefault();
                // The first number of the goods value is taken as seconds and shown in hours with
                // up to two decimals: 5400 gives 1.5. No number gives 0.
                clock.Text = FormattableString.Invariant($"{seconds / 3600f:0.##}") + Word("SurpriseChestView_1700");
                // Without a deed the button is seen but disabled until the chest is counting.
                Offer("SurpriseChestView_200", null);
                break;
            case Counting:
                ShowTimeLeft(chest);
                // The gift shows the collecting caption, disabled, until it is ready.
                Offer(IsGift ? "SurpriseChestView_300" : "SurpriseChestView_200", IsGift ? null : () => AskToFinish(chest));
                break;
            case Ready:
                clock.Text = Word("SurpriseChestView_700");
                // This goes through the view, which limits how often a collect is sent.
                Offer("SurpriseChestView_300", () => SurpriseChestView.Instance.Collect(Slot));
                break;
        }
    }

    public void ShowTimeLeft(PSurpriseChest chest)
    {
        clock.Text = TimeUtil.GetTimeHhmmss((int)chest.time);
        price.Text = $"{SurpriseChestMode.PriceOfFinishing(chest.time)}";
        // Set at each call, because ShowLock may have left the other currency's icon on this row.
        currency.SpriteName = "icon_ls_1";
    }

    protected override void Init() => remove.onClick = _ => SurpriseChestView.Instance.TakeBack(Index);

    private void ShowContent(PSurpriseChest chest, ChestState state)
    {
        // Locked and empty slots skip the lookup, so the item is cleared whatever goodsId holds.
        var row = state is Locked or Empty ? null : BaseDataMgr.instance.getGoodsVo(chest.goodsId);
        if (row == null) item.Clear(); else item.Show(chest.goodsId);
        (name.Text, stateText.Text) = state switch
        {
            Locked => (Word("SurpriseChestView_1300"), Word("SurpriseChestView_1500")),
            Empty => (Word("SurpriseChestView_1400"), Word("SurpriseChestView_1600")),
            _ => (row == null ? "" : ColorUtils.GetGoodsColorName(row), ""),
        };
    }

    private void ShowLock()
    {
        var row = BaseDataMgr.instance.GetDataById<SysPriceVo>(SurpriseChestMode.PriceRowOf(Index));
        // A missing price row gives a cost of 0 and counts as bound, since null differs from
        // ForDiamonds.
        var (cost, isBound) = (row?.diam.FirstOrDefault() ?? 0, row?.money != ForDiamonds);
        price.Text = $"{cost}";
        currency.SpriteName = isBound ? "icon_bz_1" : "icon_ls_1";
        Offer("SurpriseChestView_400", () => Lifetime.Around(Object)!.Ask(
            Word(isBound ? "SurpriseChestView_1200" : "SurpriseChestView_1100", cost), () => SurpriseChestMode.Instance.OpenBox(Slot), tick: "OpenBox"));
    }

    /// <summary>
    /// The price is worked out once, when the question is put. The condition looks the slot up
    /// afresh and fails once it is gone, holds other goods or is no longer counting, so the
    /// question stays tied to the chest it was asked about.
    /// </summary>
    private void AskToFinish(PSurpriseChest chest) => Lifetime.Around(Object)!.Ask(
        Word("SurpriseChestView_1000", SurpriseChestMode.PriceOfFinishing(chest.time)), () => SurpriseChestMode.Instance.GetReward(Slot, 1), tick: "FinishBox")
        .While(() => SurpriseChestMode.Instance.chestDic.GetValueOrDefault(Slot) is { } now
            && now.goodsId == chest.goodsId && SurpriseChestMode.StateOf(now) == Counting);

    /// <summary>
    /// A null deed disables the button but still sets its caption.
    /// </summary>
    private void Offer(string caption, Action? deed)
    {
        btn.InitView();
        btn.label!.Text = Word(caption);
        btn.isEnabled = deed != null;
        OnClick("btn", deed);
    }
}
