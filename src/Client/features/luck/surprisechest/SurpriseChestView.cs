/*
 * Lays the player's own placements, in placed, over the slots the mode holds. Place adds an entry,
 * sends the request and redraws; UpdateItems drops the entry once the mode's slot has a chest.
 * ChestIn joins the two sources, and the rows, the bag counts and the search for a free slot build
 * on it or on placed. A timer lowers the counting chests each second, and a full answer from the
 * server discards the placements.
 */
using static com.game.module.SurpriseChest.SurpriseChestMode;

namespace com.game.module.SurpriseChest;

/// <summary>The four slots, the chests in the bag, and who has helped. The first slot is filled by the server.</summary>
public sealed partial class SurpriseChestView : WindowView<SurpriseChestView>
{
    public const string Template = "UI/SurpriseChest/SurpriseChestView.assetbundle";
    private const string LessonGiven = "GUIDE_SURPRISECHEST";
    private const uint FirstChest = 400000;

    /// <summary>Chests that the player has put down and the server has not started yet, by slot.</summary>
    private readonly Dictionary<int, PSurpriseChest> placed = [];

    [Child] private Button close, rule;
    [Child] private RowList itemGrid;
    [Child("bagGrid/{0}", 4)] private ItemContainer[] bagGrid;
    [Child("scrollView/grid")] private RowList logGrid;

    /// <summary>
    /// The time up to which another collect is ignored.
    /// </summary>
    private double m_time;

    public override string url => Template;
    public override bool IsShowMoney { get => true; set { } }

    private static SurpriseChestMode Mode => SurpriseChestMode.Instance;

    /// <summary>
    /// One collect per second at most, shared by the slots. The 0 asks without paying.
    /// </summary>
    internal void Collect(byte slot)
    {
        if (Clock.Time <= m_time) return;
        m_time = Clock.Time + 1;
        Mode.GetReward(slot, 0);
    }

    /// <summary>
    /// Removing the placement uncovers the mode's slot. A chest that the mode itself holds is
    /// blanked in the client's copy; no request is sent in either case.
    /// </summary>
    internal void TakeBack(int slot)
    {
        if (!placed.Remove(slot)) Mode.chestDic[slot].goodsId = 0;
        UpdateItems();
    }

    [Guide(UIGuideConst.UI_SURPRISECHEST)]
    private static void Lead() => Instance.OpenView();

    protected override void Init()
    {
        rule.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_SURPRISECHEST);
        close.onClick = _ =>
        {
            // Works out the news again on leaving, since chests may have been placed or collected
            // meanwhile.
            Mode.UpdateHhhd();
            CloseView();
        };
        foreach (var (i, slot) in bagGrid.Index())
        {
            slot.setTipsActive(false);
            slot.onClick = _ => Place(FirstChest + (uint)i);
        }
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, StartAnew, UPDATE_ALLBOX);

    protected override void AskServer() => Mode.GetInfo();

    protected override void Fill()
    {
        UpdateItems();
        UpdateLog();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Every(1, CountDown);
        if (LocalVarManager.GetBool(LessonGiven)) return;
        // Marked as given before the script starts, so a later opening does not begin it again.
        LocalVarManager.SetBool(LessonGiven, true);
        WhileOpen.After(0.01f, static () => GuideScriptManager.Instance.BeginScript(GuideType.GuideSurpriseChest));
    }

    /// <summary>
    /// The player's placement hides the mode's slot, so it must be removed once the server's chest
    /// is there.
    /// </summary>
    private PSurpriseChest? ChestIn(int slot) => placed.GetValueOrDefault(slot) ?? Mode.chestDic.GetValueOrDefault(slot);

    /// <summary>
    /// Placed chests are taken off the bag's count: 3 in the bag and 1 placed leaves 2. It does not
    /// go below 0.
    /// </summary>
    private int LeftInBag(uint chest) => Math.Max(0, GoodsMode.Instance.getGoodsCountInBag(chest) - placed.Values.Count(one => one.goodsId == chest));

    private void StartAnew()
    {
        placed.Clear();
        // Chests that the server holds but has not started are sent again.
        foreach (var (slot, chest) in Mode.chestDic)
            if (StateOf(chest) == ChestState.Placed) Mode.UseChest((byte)slot, chest.goodsId);
    }

    private void UpdateItems()
    {
        // This comes before the draw, or ChestIn would still return the placeholder instead of the
        // server's chest.
        foreach (var (slot, chest) in Mode.chestDic)
            if (chest.goodsId != 0) placed.Remove(slot);
        // Stops at the first slot without data, so no gap can shift the rows and each row's index
        // stays its slot number.
        itemGrid.Show(Enumerable.Range(0, Slots).Select(ChestIn).TakeWhile(static chest => chest != null),
            static (ChestSlot row, PSurpriseChest? chest) => row.Show(chest!));
        UpdateBag();
    }

    private void UpdateBag()
    {
        foreach (var (i, slot) in bagGrid.Index())
        {
            // Shown before the count is set, because LeftInBag takes the id from the slot.
            slot.Show(FirstChest + (uint)i);
            slot.setItemCount((uint)LeftInBag(slot.GoodsId), checkEmpty: false, forceShow: true);
        }
    }

    private void UpdateLog() => logGrid.Show(Mode.logList, static (row, help) => row.Text("line", Word("SurpriseChestView_500", Verbatim(help.name), help.min)));

    private void Place(uint chest)
    {
        // Slot 0 is the server's and is not searched, so a result of 0 can only mean that none is
        // free. Slot 1 is accepted without the isOpen test.
        var free = Enumerable.Range(1, Slots - 1).FirstOrDefault(slot => ChestIn(slot) is { goodsId: 0 } there && (slot == 1 || there.isOpen != 0));
        if (LeftInBag(chest) == 0) GoodsGuideToGetView.Instance.OpenTheView(chest);
        else if (free == 0) MessageManager.Show(Word("SurpriseChestView_900"));
        else
        {
            // The NotStarted time makes StateOf report Placed, so the row shows its button for
            // taking the chest back.
            placed[free] = new() { pos = (byte)free, goodsId = chest, isOpen = 1, time = NotStarted };
            Mode.UseChest((byte)free, chest);
            UpdateItems();
        }
    }

    /// <summary>It stops at the last second, and waits there for the server's word.</summary>
    private void CountDown()
    {
        for (var slot = 0; slot < itemGrid.Count; slot++)
        {
            // At 1 the countdown halts, because 0 would read as Ready. Placed chests also have a
            // time above 1, so the state is tested too.
            if (ChestIn(slot) is not { time: > 1 } chest || StateOf(chest) != ChestState.Counting) continue;
            // Lowers the time in the mode's own object, so a later full redraw goes on from the
            // same second.
            chest.time--;
            ((ChestSlot)itemGrid[slot]).ShowTimeLeft(chest);
        }
    }
}
